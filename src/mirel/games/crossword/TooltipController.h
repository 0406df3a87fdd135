#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Mirel::Crossword {

// A tip near the board. It disappears after three seconds or when it is pressed.
class TooltipController : public ButtonController {
public:
  static constexpr float TooltipDurationSeconds = 3;

  static TooltipController& Add(Builder& ui);

  void Show(TextKey content);
  void Hide();

private:
  Motion timeout_;
};

}
