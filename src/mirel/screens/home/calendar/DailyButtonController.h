#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Home {

// A date that can be pressed once: "December 16".
class DailyButtonController : public ButtonController {
public:
  static DailyButtonController& Add(Builder& ui);

  void Init(DateTime, Action clickAction);
};

}
