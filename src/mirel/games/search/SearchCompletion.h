#pragma once
#include "mirel/play/Game.h"

// What the completion screen shows and tells of a Search.
namespace Mirel::Search {

void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);

}
