#pragma once
#include "mirel/services/flame/FlameData.h"
#include "pelto/text/TextKey.h"

namespace Mirel::Flame {

struct FlameUpdateTexts {
  TextKey Title, Subtitle;
};

// Returns the texts for a round number of days, or else for the change of the flame. If nothing has changed, the texts
// are chosen at random.
FlameUpdateTexts TextsFor(const FlameAnimationData&);

}
