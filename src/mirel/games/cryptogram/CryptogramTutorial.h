/*
 * Offers the cryptogram's tutorial steps, for regular and for hard puzzles.
 */
#pragma once
#include "mirel/widgets/tutorial/TutorialData.h"

namespace Mirel::Cryptogram {

Tutorial::PuzzleOnboardingConfig CryptogramTutorials();

}
