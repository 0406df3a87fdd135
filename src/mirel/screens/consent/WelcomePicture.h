#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Consent {

// A little crossword among the pictures of the games, as large as fits into `area`. Its pieces pop up one by one.
void AddWelcomePicture(Builder& area);

}
