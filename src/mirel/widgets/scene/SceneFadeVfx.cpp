#include "mirel/widgets/scene/SceneFadeVfx.h"

#include "platform/motion/Animate.h"

namespace Mirel {

Task<> SceneFadeVfx::Fade(float to) {
  Tween.Kill();
  Tween = Animate(*this).Alpha(to, 0.3f);
  co_await Tween;
}

}
