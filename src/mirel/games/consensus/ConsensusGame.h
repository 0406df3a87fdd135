/*
 * Declares the Consensus entry and some of the functions it is put together from.
 */
#pragma once
#include "mirel/play/Game.h"

namespace Mirel::Consensus {

Play::Game ConsensusGame();

Tutorial::PuzzleOnboardingConfig ConsensusTutorials();
void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);

}
