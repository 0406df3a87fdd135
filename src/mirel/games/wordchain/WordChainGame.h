#pragma once
#include "mirel/play/Game.h"

namespace Mirel::WordChain {

Play::Game WordChainGame();

// The record above hands over these functions.
Tutorial::PuzzleOnboardingConfig WordChainTutorials();
// Every expression, as two linked rows. On the player's board the words that he missed are pale, and their links open.
void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);

}
