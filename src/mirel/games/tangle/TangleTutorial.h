/*
 * Declares the function that supplies the tutorial configuration of the Tangle game.
 */
#pragma once
#include "mirel/widgets/tutorial/TutorialData.h"

namespace Mirel::Tangle {

Tutorial::PuzzleOnboardingConfig TangleTutorials();

}
