#pragma once
#include "mirel/services/flame/FlameData.h"
#include "pelto/ui/Builder.h"

namespace Mirel {
class RingBarView;
}

namespace Mirel::Flame {

class FlameIconVfx;

// What both flame dialogs show: the flame with its days and its strength, and the streak beside the best one.
class FlameStatusView : public Component {
public:
  // The dialog puts its own words between the two.
  static FlameStatusView& AddFlame(Builder& panel);
  void AddRings(Builder& panel);

  void UpdateValues(const FlameData&);
  void ShowChange(const FlameAnimationData&);  // the strength reads as before until the flame has changed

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
