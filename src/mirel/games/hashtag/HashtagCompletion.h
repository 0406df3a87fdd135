#pragma once
#include "mirel/play/Game.h"

// What the completion screen shows and tells of a Hashtag.
namespace Mirel::Hashtag {

void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);

}
