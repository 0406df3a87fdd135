#pragma once
#include "mirel/play/Game.h"

namespace Mirel::WordChain {

Play::Game WordChainGame();

Tutorial::PuzzleOnboardingConfig WordChainTutorials();
// Shows every expression as two linked rows.
void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);

}
