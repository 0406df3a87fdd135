#pragma once
#include "mirel/play/Game.h"

namespace Mirel::SecretWord {

Play::Game SecretWordGame();

// The record above hands over these functions.
Tutorial::PuzzleOnboardingConfig SecretWordTutorials();
void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);

}
