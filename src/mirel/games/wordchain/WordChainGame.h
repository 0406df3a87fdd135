#pragma once
#include "mirel/play/Game.h"

namespace Mirel::WordChain {

Play::Game WordChainGame();

// `WordChainGame` returns a record with these functions.
Tutorial::PuzzleOnboardingConfig WordChainTutorials();
// Shows every expression as two linked rows. On the player's board the words that weren't solved are pale and their
// links are open.
void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);

}
