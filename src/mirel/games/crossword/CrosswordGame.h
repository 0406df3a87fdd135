#pragma once
#include "mirel/play/Game.h"

namespace Mirel::Crossword {

Play::Game CrosswordGame();
Play::Game MiniGame();

Tutorial::PuzzleOnboardingConfig CrosswordTutorials();
Tutorial::PuzzleOnboardingConfig MiniTutorials();
void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);  // contains a random clue of the puzzle

}
