#pragma once
#include "mirel/widgets/tutorial/TutorialData.h"

namespace Mirel::Rungle {

Tutorial::PuzzleOnboardingConfig RungleTutorials();
std::vector<Tutorial::TutorialStep> TimedTutorial();  // for regular puzzles, while the mistakes mode is off

}
