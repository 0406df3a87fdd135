/*
 * Declares the game's record and the functions that this record points to.
 */
#pragma once
#include "mirel/play/Game.h"

namespace Mirel::Connected {

Play::Game ConnectedGame();

Tutorial::PuzzleOnboardingConfig ConnectedTutorials();
void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);

}
