#pragma once
#include <functional>
#include <map>

#include "platform/input/Pointer.h"
#include "platform/object/Ref.h"

namespace Platform {

class Node;

// Follows presses for code that finds out by itself what lies at a position: boards and keyboards. It takes no press
// away from buttons. Each press that it hears begins with Started and ends with Released or Aborted, unless the action
// is disabled in between.
class PointerAction {
public:
  PointerAction() = default;
  ~PointerAction() { Disable(); }
  PointerAction(const PointerAction&) = delete;

  // Hears the presses that nothing in front of `surface` catches, also those beside its rectangle. The surface's own
  // descendants never count as in front of it.
  void Enable(Node& surface);
  void EnableEverywhere();  // also under dialogs, alerts and blockers
  void Disable();
  bool Enabled() const { return enabled_; }

  using Listener = std::function<void(const Pointer&)>;
  Listener Started;
  Listener Moved;
  Listener Performed;  // a tap: released soon, and near its start; comes before Released
  Listener Released;
  Listener Aborted;  // the program was paused, or the surface was hidden or covered by a dialog

private:
  friend class Input;
  void Press(const Pointer&);
  void Move(const Pointer&);
  void PerformIfTapped(const Pointer&);
  void Release(const Pointer&);
  void Abort(const Pointer&);
  void Register();

  bool enabled_ = false, everywhere_ = false;
  Ref<Node> surface_;
  std::map<int, double> pressTimes_;  // by pointer
};

}
