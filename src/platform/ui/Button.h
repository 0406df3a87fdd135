#pragma once
#include <functional>
#include <vector>

#include "platform/object/Signal.h"
#include "platform/ui/Selectable.h"

namespace Platform {

// Does something when it is clicked. Listeners add up and are called in their order.
class Button : public Selectable {
public:
  Signal<> OnClick;

  void Click(const Pointer&) override { ForceClick(); }
  void ForceClick();
};

}
