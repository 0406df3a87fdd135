#pragma once
#include <functional>
#include <vector>

#include "platform/object/Signal.h"
#include "platform/ui/Selectable.h"

namespace Platform {

// A control that is clicked. It calls all its listeners, in the order in which they subscribed.
class Button : public Selectable {
public:
  Signal<> OnClick;

  void Click(const Pointer&) override { ForceClick(); }
  void ForceClick();
};

}
