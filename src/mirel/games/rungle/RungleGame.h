#pragma once
#include "mirel/play/Game.h"
#include "mirel/widgets/tutorial/TutorialData.h"

namespace Mirel::Rungle {

Play::Game RungleGame();

// The record above hands over these functions.
Tutorial::PuzzleOnboardingConfig RungleTutorials();
std::vector<Tutorial::TutorialStep> TimedTutorial();  // for regular puzzles, while the mistakes mode is off
void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);

}
