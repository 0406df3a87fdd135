#pragma once
#include "mirel/play/Game.h"

namespace Mirel::Tangle {

Play::Game TangleGame();

Tutorial::PuzzleOnboardingConfig TangleTutorials();
void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);
// The bonus for being better than the optimal path.
Play::ResultBonus BonusOf(const BasePuzzleResult&, const Play::BonusTerms&);

}
