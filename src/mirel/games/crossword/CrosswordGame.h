#pragma once
#include "mirel/play/Game.h"

namespace Mirel::Crossword {

Play::Game CrosswordGame();
Play::Game MiniGame();

// The record above hands over these functions.
Tutorial::PuzzleOnboardingConfig CrosswordTutorials();
Tutorial::PuzzleOnboardingConfig MiniTutorials();
void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);  // one of its clues, by chance

}
