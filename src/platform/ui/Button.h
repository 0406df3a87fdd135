/*
 * Leads pointer clicks and clicks from code through the same check.
 */
#pragma once

#include "platform/object/Signal.h"
#include "platform/ui/Selectable.h"

namespace Platform {

class Button : public Selectable {
public:
  Signal<> OnClick;

  void Click(const Pointer&) override { Click(); }
  void Click();
};

}
