#pragma once
#include "mirel/play/Game.h"

namespace Mirel::Connected {

Play::Game ConnectedGame();

// `ConnectedGame` returns a record with these functions.
Tutorial::PuzzleOnboardingConfig ConnectedTutorials();
void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);

}
