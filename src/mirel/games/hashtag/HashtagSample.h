#pragma once
#include "mirel/games/hashtag/HashtagPuzzle.h"

namespace Mirel::Hashtag {

// Two words across and two down, scrambled so that four of its twelve moves solve it.
HashtagPuzzle SamplePuzzle(const std::vector<std::string>& words);

}
