#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"
#include "platform/object/Signal.h"
#include "platform/ui/Selectable.h"

namespace Mirel {

// An on/off switch. It tells of a new value when its handle has arrived there.
class SlidingToggle : public Selectable {
public:
  static SlidingToggle& Add(Builder& ui, std::string name);  // for templates

  bool IsOn() const { return isOn_; }
  // The first value is shown at once and told to nobody; later ones slide.
  void Set(bool on, bool sendCallback = true);
  void ImpersonatePointerClick();  // for the label or the row that the switch belongs to

  Signal<bool /*on*/> OnValueChanged;  // not when the handle has turned back half-way

  void Click(const Pointer&) override { ImpersonatePointerClick(); }

private:
  void Report();

  Ref<Node> handle_;
  Motion slide_;
  bool isOn_ = false;
  bool reported_ = false;  // the value that listeners know
  bool hasBeenSet_ = false;
};

}
