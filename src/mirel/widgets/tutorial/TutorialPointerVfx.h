#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Mirel::Tutorial {

// A hand that points at something. All positions are world positions.
class TutorialPointerVfx : public Component {
public:
  static constexpr float MoveDistance = 0.3f;

  static TutorialPointerVfx& Add(Builder& ui);  // hidden at first

  void Show(Vec2 position, bool pointUp);  // points up from below the position, or down from above it
  void PlayLoopTween(float endY);
  void PlayLoopClickTween(float startY, float endY);
  void Hide();

private:
  Motion tween_;
};

}
