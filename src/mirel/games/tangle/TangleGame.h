#pragma once
#include "mirel/play/Game.h"

namespace Mirel::Tangle {

Play::Game TangleGame();

// The record above hands over these functions.
Tutorial::PuzzleOnboardingConfig TangleTutorials();
void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);
Play::ResultBonus BonusOf(const BasePuzzleResult&, const Play::BonusTerms&);  // for beating the optimal path

}
