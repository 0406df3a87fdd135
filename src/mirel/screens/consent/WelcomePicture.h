#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Consent {

// Adds a small crossword, surrounded by pictures of the games. It is as large as `area` allows. Its parts appear one
// after the other.
void AddWelcomePicture(Builder& area);

}
