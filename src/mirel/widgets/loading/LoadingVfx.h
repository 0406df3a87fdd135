#pragma once
#include <array>

#include "mirel/services/Mirel.h"
#include "platform/motion/Sequence.h"
#include "platform/object/Node.h"

namespace Platform {
class CanvasGroup;
}

namespace Mirel::Loading {

class LoadingVfx : public Component {
public:
  static constexpr float MoveValue = 25;  // the distance from the middle of the square to a tile in its corner

  void Show();
  void Hide(std::function<void()> callback);

  std::array<Ref<Node>, 4> Quads;  // clockwise from the upper left one
  Ref<Node> Rect;
  Ref<CanvasGroup> Group;

protected:
  void Disabled() override;

private:
  void Loop();

  Motion loopTween_, showHideTween_;
};

}
