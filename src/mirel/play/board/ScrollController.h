#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Platform {
class ScrollView;
}

namespace Mirel::Play {

// A window on a board that may be higher than its room. The player scrolls it by dragging or with the wheel.
class ScrollController : public Component {
public:
  // The stack gives the window's size and the arrangement of its content.
  static ScrollController& Add(Builder& parent, const Stack& = {.Grow = 1});

  Builder Content() const;

  // Scrolls no further than necessary to show the piece with a margin around it.
  Motion ScrollTo(const Node& piece, float margin = 0, float seconds = 0.25f);

  void Enable();
  void Disable();  // the player can't scroll, but the game can

private:
  float Range() const;
  Motion MoveTo(float offset, float seconds);
  void UpdateScrollBar();

  Ref<ScrollView> view_;
  Ref<Node> thumb_;
  Motion move_;
};

}
