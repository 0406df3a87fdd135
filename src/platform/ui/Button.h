#pragma once
#include <functional>
#include <vector>

#include "platform/object/Signal.h"
#include "platform/ui/Selectable.h"

namespace Platform {

class Button : public Selectable {
public:
  Signal<> OnClick;

  void Click(const Pointer&) override { ForceClick(); }
  void ForceClick();
};

}
