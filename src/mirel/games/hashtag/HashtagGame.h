/*
 * Declares the Hashtag's game record and the functions that it refers to.
 */
#pragma once
#include "mirel/play/Game.h"

namespace Mirel::Hashtag {

Play::Game HashtagGame();

Tutorial::PuzzleOnboardingConfig HashtagTutorials();
void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);

}
