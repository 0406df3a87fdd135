#pragma once
#include "mirel/widgets/controls/ButtonController.h"

namespace Mirel {

class SlidingToggle;

// Pressing anywhere on the row turns the switch.
struct SwitchRow {
  void Bind(bool on, std::function<void(bool on)> onChange) const;

  Ref<ButtonController> Row;
  Ref<SlidingToggle> Toggle;
};

}
