#pragma once
#include "mirel/play/Game.h"

namespace Mirel::Hashtag {

Play::Game HashtagGame();

// `HashtagGame` returns a record with these functions.
Tutorial::PuzzleOnboardingConfig HashtagTutorials();
void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);

}
