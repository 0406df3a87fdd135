/*
 * Declares the game's description and the functions that it refers to.
 */
#pragma once
#include "mirel/play/Game.h"

namespace Mirel::SecretWord {

Play::Game SecretWordGame();

Tutorial::PuzzleOnboardingConfig SecretWordTutorials();
void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);

}
