#pragma once
#include <array>

#include "mirel/services/Mirel.h"
#include "platform/motion/Sequence.h"
#include "platform/object/Node.h"

namespace Platform {
class CanvasGroup;
}

namespace Mirel::Loading {

// Four tiles that chase each other round a square.
class LoadingVfx : public Component {
public:
  static constexpr float MoveValue = 25;  // from the middle of the square to that of a tile at its corner

  void Show();
  void Hide(std::function<void()> callback);

  std::array<Ref<Node>, 4> Quads;  // clockwise from the upper left
  Ref<Node> Rect;                  // all of them
  Ref<CanvasGroup> Group;

protected:
  void Disabled() override;

private:
  void Loop();

  Motion loopTween_, showHideTween_;
};

}
