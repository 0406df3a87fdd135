#pragma once
#include "mirel/play/Game.h"

// What the completion screen shows and tells of a crossword of either size.
namespace Mirel::Crossword {

void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);  // one of its clues, by chance

}
