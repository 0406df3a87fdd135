#pragma once
#include "mirel/games/hashtag/HashtagPuzzle.h"

namespace Mirel::Hashtag {

// PLANT and JUICE across, CLOUD and SNACK down. Four of its twelve moves solve it.
HashtagPuzzle SamplePuzzle();

}
