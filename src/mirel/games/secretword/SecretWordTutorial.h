/*
 * Declares the function that returns this game's tutorial steps.
 */
#pragma once
#include "mirel/widgets/tutorial/TutorialData.h"

namespace Mirel::SecretWord {

Tutorial::PuzzleOnboardingConfig SecretWordTutorials();

}
