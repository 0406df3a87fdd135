#pragma once
#include "mirel/play/Game.h"
#include "mirel/widgets/tutorial/TutorialData.h"

namespace Mirel::Rungle {

Play::Game RungleGame();

Tutorial::PuzzleOnboardingConfig RungleTutorials();
// Explains regular puzzles while the mistakes mode is switched off.
std::vector<Tutorial::TutorialStep> TimedTutorial();
void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);

}
