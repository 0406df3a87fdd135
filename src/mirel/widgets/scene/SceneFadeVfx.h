/*
 * A canvas group that starts invisible, fades in over 0.3 seconds and fades out over ExitSeconds,
 * which a derived class can change.
 */
#pragma once
#include "mirel/services/Mirel.h"
#include "platform/motion/Motion.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel {

class SceneFadeVfx : public CanvasGroup {
public:
  SceneFadeVfx() { SetAlpha(0); }

  Task<> Enter() { return Fade(1, 0.3f); }
  Task<> Exit() { return Fade(0, ExitSeconds); }

  float ExitSeconds = 0.3f;

private:
  Task<> Fade(float to, float seconds);

  Motion tween_;
};

}
