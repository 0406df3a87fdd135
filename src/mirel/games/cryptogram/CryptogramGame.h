/*
 * Declares the factory of the game's description and the functions that fill its fields.
 */
#pragma once
#include "mirel/play/Game.h"

namespace Mirel::Cryptogram {

Play::Game CryptogramGame();

Tutorial::PuzzleOnboardingConfig CryptogramTutorials();
void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);

}
