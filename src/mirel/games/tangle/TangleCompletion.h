#pragma once
#include "mirel/play/Game.h"

// What the completion screen shows and tells of a tangle.
namespace Mirel::Tangle {

void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);
Play::ResultBonus BonusOf(const BasePuzzleResult&, const Play::BonusTerms&);  // for beating the optimal path

}
