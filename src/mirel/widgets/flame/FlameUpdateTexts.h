#pragma once
#include "mirel/services/flame/FlameData.h"
#include "pelto/text/TextKey.h"

namespace Mirel::Flame {

struct FlameUpdateTexts {
  TextKey Title, Subtitle;
};

// For a round number of days, or else for the way the flame has changed. Those for no change are picked at random.
FlameUpdateTexts TextsFor(const FlameAnimationData&);

}
