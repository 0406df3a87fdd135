/*
 * Declares the description of the Search game and the callbacks it refers to.
 */
#pragma once
#include "mirel/play/Game.h"

namespace Mirel::Search {

Play::Game SearchGame();

Tutorial::PuzzleOnboardingConfig SearchTutorials();
void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);

}
