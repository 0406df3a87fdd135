#pragma once
#include "mirel/services/flame/FlameData.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Platform {
class ParticleSystem;
}

namespace Mirel::Flame {

const char* IconOf(FlameState);

// The large flame in dialogs.
class FlameIconVfx : public Component {
public:
  static FlameIconVfx& Add(Builder& ui, float size);

  void SetState(FlameState);  // without an animation, and without a face
  // `onChanged` is called when the flame takes its new size. If the state stays the same, it isn't called.
  void DoStateChangeAnimation(FlameState from, FlameState to, std::function<void()> onChanged);

private:
  void Shine(std::string_view color);
  void Become(FlameState, bool weakened);
  void ThrowSparks(bool weakened);

  Ref<Node> halo_;  // the parent node of the rays
  Ref<ParticleSystem> sparks_;
  Ref<DsImage> body_, face_;
  Motion change_;
};

}
