#pragma once
#include "mirel/play/Game.h"

namespace Mirel::Search {

Play::Game SearchGame();

// The record above hands over these functions.
Tutorial::PuzzleOnboardingConfig SearchTutorials();
void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);

}
