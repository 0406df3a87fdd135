#pragma once
#include "mirel/play/Game.h"

// What the completion screen shows of a crossword of either size, and what the player can share.
namespace Mirel::Crossword {

void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);  // one of its clues, by chance

}
