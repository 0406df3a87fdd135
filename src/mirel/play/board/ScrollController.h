#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Platform {
class ScrollView;
}

namespace Mirel::Play {

// A window on a board that may be higher than its room. It is scrolled by dragging and by the wheel, never beyond its
// ends. A bar at its side shows how far, as long as there is something to scroll.
class ScrollController : public Component {
public:
  // Adds the window to a row or column. The stack gives the window's size and the arrangement of its content.
  static ScrollController& Add(Builder& parent, const Stack& = {.Grow = 1});

  Builder Content() const;  // a column

  // Scrolls no further than it takes to bring a piece of the content into view, with a margin around it.
  Motion ScrollTo(const Node& piece, float margin = 0, float seconds = 0.25f);

  void Enable();
  void Disable();  // the player can't scroll; the game still can

private:
  float Range() const;
  Motion MoveTo(float offset, float seconds);
  void UpdateScrollBar();

  Ref<ScrollView> view_;
  Ref<Node> thumb_;
  Motion move_;
};

}
