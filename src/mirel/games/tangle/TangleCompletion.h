#pragma once
#include "mirel/play/Game.h"

// What the completion screen shows of a tangle, and what the player can share.
namespace Mirel::Tangle {

void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);
Play::ResultBonus BonusOf(const BasePuzzleResult&, const Play::BonusTerms&);  // for beating the optimal path

}
