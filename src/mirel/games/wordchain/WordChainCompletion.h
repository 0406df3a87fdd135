#pragma once
#include "mirel/play/Game.h"

// What the completion screen shows of a chain, and what the player can share.
namespace Mirel::WordChain {

// Every expression, as two linked rows. On the player's board the words that he missed are pale, and their links open.
void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);

}
