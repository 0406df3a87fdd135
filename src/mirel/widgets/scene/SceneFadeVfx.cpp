/*
 * Runs one fade at a time: a new one stops the last, so two never compete for the alpha.
 */
#include "mirel/widgets/scene/SceneFadeVfx.h"

#include "platform/motion/Animate.h"

namespace Mirel {

Task<> SceneFadeVfx::Fade(float to, float seconds) {
  tween_.Kill();
  tween_ = Animate(*this).Alpha(to, seconds);
  co_await tween_;
}

}
