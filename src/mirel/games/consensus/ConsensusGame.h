#pragma once
#include "mirel/play/Game.h"

namespace Mirel::Consensus {

Play::Game ConsensusGame();

// `ConsensusGame` returns a record with these functions.
Tutorial::PuzzleOnboardingConfig ConsensusTutorials();
void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);

}
