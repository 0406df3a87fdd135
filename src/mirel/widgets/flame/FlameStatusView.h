#pragma once
#include "mirel/services/flame/FlameData.h"
#include "pelto/ui/Builder.h"

namespace Mirel {
class RingBarView;
}

namespace Mirel::Flame {

class FlameIconVfx;

// The part that both flame dialogs have in common: the flame with its days and its strength, and the present and the
// best streak.
class FlameStatusView : public Component {
public:
  // These functions add the two halves. The dialog puts its own text in between.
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
