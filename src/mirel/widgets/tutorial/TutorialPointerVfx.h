#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Mirel::Tutorial {

// A hand that points at something on the screen. All positions are in the world.
class TutorialPointerVfx : public Component {
public:
  static constexpr float MoveDistance = 0.3f;

  static TutorialPointerVfx& Add(Builder& ui);  // hidden

  void Show(Vec2 position, bool pointUp);  // from below, or from above
  void PlayLoopTween(float endY);
  void PlayLoopClickTween(float startY, float endY);
  void Hide();

private:
  Motion tween_;
};

}
