#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Home {

// A button with a date. It can be pressed only once.
class DailyButtonController : public ButtonController {
public:
  static DailyButtonController& Add(Builder& ui);

  void Init(DateTime, Action clickAction);
};

}
