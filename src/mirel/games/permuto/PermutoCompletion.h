#pragma once
#include "mirel/play/Game.h"

// What the completion screen shows of a Permuto, and what the player can share.
namespace Mirel::Permuto {

void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);
void AddCounters(const BasePuzzleResult&, Analytics::PuzzleOutcome&);
Play::ResultBonus BonusOf(const BasePuzzleResult&, const Play::BonusTerms&);

}
