#pragma once
#include <functional>
#include <optional>

#include "mirel/services/Mirel.h"
#include "platform/input/PointerAction.h"
#include "platform/object/Component.h"

namespace Mirel {

// The swipe must begin inside this node and cover a third of the screen's width within a second.
class SwipeController : public Component {
public:
  void Init(std::function<void()> leftSwipeAction, std::function<void()> rightSwipeAction);
  // If the player has already begun a swipe, it still counts after Disable.
  void Enable() { acceptsSwipes_ = true; }
  void Disable() { acceptsSwipes_ = false; }

protected:
  void Destroyed() override { press_.Disable(); }

private:
  void BeginSwipe(const Pointer&);
  void EndSwipe(const Pointer&);

  struct Swipe {
    int PointerId;
    double StartTime;
  };
  PointerAction press_;
  std::optional<Swipe> swipe_;
  std::function<void()> leftSwipeAction_, rightSwipeAction_;
  bool acceptsSwipes_ = false;
};

}
