#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"
#include "platform/object/Signal.h"
#include "platform/ui/Selectable.h"

namespace Mirel {

// Emits its signal when the handle has reached the new position.
class SlidingToggle : public Selectable {
public:
  static SlidingToggle& Add(Builder& ui, std::string name);

  bool IsOn() const { return isOn_; }
  // The first call shows the value at once and emits no signal. Later calls animate the handle.
  void Set(bool on, bool sendCallback = true);
  void ImpersonatePointerClick();  // called when the label or the row of the switch is pressed

  Signal<bool /*on*/> OnValueChanged;  // not emitted if the handle has turned back on its way

  void Click(const Pointer&) override { ImpersonatePointerClick(); }

private:
  void Report();

  Ref<Node> handle_;
  Motion slide_;
  bool isOn_ = false;
  bool reported_ = false;  // the last value that was emitted
  bool hasBeenSet_ = false;
};

}
