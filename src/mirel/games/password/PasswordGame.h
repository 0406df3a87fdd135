/*
 * Declares the game's description and the three functions that the description refers to.
 */
#pragma once
#include "mirel/play/Game.h"

namespace Mirel::Password {

Play::Game PasswordGame();

Tutorial::PuzzleOnboardingConfig PasswordTutorials();
void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);

}
