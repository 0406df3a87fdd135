#pragma once
#include "mirel/play/Game.h"

// What the completion screen shows of a SecretWord, and what the player can share.
namespace Mirel::SecretWord {

void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);

}
