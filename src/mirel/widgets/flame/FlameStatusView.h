#pragma once
#include "mirel/services/flame/FlameData.h"
#include "pelto/ui/Builder.h"

namespace Mirel {
class RingBarView;
}

namespace Mirel::Flame {

class FlameIconVfx;

class FlameStatusView : public Component {
public:
  // The dialog puts its own text between these two halves.
  static FlameStatusView& AddFlame(Builder& panel);
  void AddRings(Builder& panel);

  void UpdateValues(const FlameData&);
  void ShowChange(const FlameAnimationData&);  // shows the old strength until the flame has changed

private:
  struct Figure {
    Ref<RingBarView> Ring;
    Ref<TextController> Value;
  };
  static Figure AddFigure(Builder& row, std::string name, TextKey caption, std::string_view color);
  void ShowLevel(FlameState);

  Ref<FlameIconVfx> icon_;
  Ref<TextController> days_, level_;
  std::array<Ref<DsImage>, MaxFlameLevel> pips_;
  Figure daysBurning_, bestSequence_;
};

}
