#pragma once
#include "mirel/play/Game.h"

namespace Mirel::SecretWord {

Play::Game SecretWordGame();

// `SecretWordGame` returns a record with these functions.
Tutorial::PuzzleOnboardingConfig SecretWordTutorials();
void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);

}
