#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Mirel::Crossword {

// A word of advice near the board. It goes after three seconds, or at a tap.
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
