#pragma once
#include <functional>
#include <map>

#include "platform/input/Pointer.h"
#include "platform/object/Ref.h"

namespace Platform {

class Node;

// Each press begins with Started and ends with Released or Aborted. Buttons on the surface still get their presses.
class PointerAction {
public:
  PointerAction() = default;
  ~PointerAction() { Disable(); }
  PointerAction(const PointerAction&) = delete;

  // Follows the presses that nothing in front of `surface` catches. Its descendants never count as in front of it.
  void Enable(Node& surface);
  void EnableEverywhere();  // follows all presses, also under dialogs, alerts and blockers
  void Disable();
  bool Enabled() const { return enabled_; }

  using Listener = std::function<void(const Pointer&)>;
  Listener Started;
  Listener Moved;
  Listener Performed;  // a tap: a short press that hardly moved; called before Released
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
  std::map<int, double> pressTimes_;  // by the pointer's id
};

}
