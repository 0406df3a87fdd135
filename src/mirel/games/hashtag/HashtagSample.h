#pragma once
#include "mirel/games/hashtag/HashtagPuzzle.h"

namespace Mirel::Hashtag {

// Makes a puzzle of two words across and two down. It has twelve moves and can be solved in four.
HashtagPuzzle SamplePuzzle(const std::vector<std::string>& words);

}
