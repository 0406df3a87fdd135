#pragma once
#include "mirel/services/flame/FlameData.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Platform {
class ParticleSystem;
}

namespace Mirel::Flame {

const char* IconOf(FlameState);

// The large flame of the dialogs.
class FlameIconVfx : public Component {
public:
  static FlameIconVfx& Add(Builder& ui, float size);

  void SetState(FlameState);  // at once, without a face
  // The flame draws breath, and flares up or sinks in its new state with a face. `onChanged` is called at that moment.
  // A flame that keeps its state hops, without rays and without the call.
  void DoStateChangeAnimation(FlameState from, FlameState to, std::function<void()> onChanged);

private:
  void Shine(std::string_view color);
  void Become(FlameState, bool weakened);

  Ref<Node> halo_;  // holds the rays while there are any
  Ref<ParticleSystem> sparks_;
  Ref<DsImage> body_, face_;
  Motion change_;
};

}
