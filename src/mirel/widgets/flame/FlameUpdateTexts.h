#pragma once
#include "mirel/services/flame/FlameData.h"
#include "pelto/text/TextKey.h"

namespace Mirel::Flame {

struct FlameUpdateTexts {
  TextKey Title, Subtitle;
};

// A round number of days has its own texts. If nothing has changed, the texts are chosen at random.
FlameUpdateTexts TextsFor(const FlameAnimationData&);

}
