#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Consent {

// Adds a small crossword, surrounded by pictures of the games. It is as large as `area` allows.
void AddWelcomePicture(Builder& area);

}
