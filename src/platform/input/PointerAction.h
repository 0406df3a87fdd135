#pragma once
#include <functional>
#include <map>

#include "platform/input/Pointer.h"

namespace Platform {

// Hears pointers wherever they are, whatever lies on top: boards and keyboards work with it. Off until it is enabled;
// whoever goes without disabling it disables it.
class PointerAction {
public:
  PointerAction() = default;
  ~PointerAction() { Disable(); }
  PointerAction(const PointerAction&) = delete;

  void Enable();
  void Disable();
  bool Enabled() const { return enabled_; }

  std::function<void(const Pointer&)> Started;    // went down
  std::function<void(const Pointer&)> Moved;      // while it is down
  std::function<void(const Pointer&)> Performed;  // was up again soon and near: a tap
  std::function<void(const Pointer&)> Canceled;   // came up, tap or not; after Performed

private:
  friend class Input;

  struct Press {
    Vec2 Start;
    double Since;
  };
  bool enabled_ = false;
  std::map<int, Press> presses_;  // by pointer
};

}
