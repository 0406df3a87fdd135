/*
 * Offers the onboarding steps of the traditional and the mini crossword.
 */
#pragma once
#include "mirel/widgets/tutorial/TutorialData.h"

namespace Mirel::Crossword {

Tutorial::PuzzleOnboardingConfig CrosswordTutorials();
Tutorial::PuzzleOnboardingConfig MiniTutorials();

}
