#pragma once
#include "mirel/play/Game.h"

// What the completion screen shows of a cryptogram, and what the player can share.
namespace Mirel::Cryptogram {

void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);

}
