#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"
#include "platform/time/TimeSpan.h"

namespace Mirel {

// The bar is hidden until ShowTimer.
class TimerBarVfx : public Component {
public:
  static TimerBarVfx& Add(Builder& ui, std::string_view color, const Room&);

  void ShowTimer(TimeSpan);
  void Hide();

private:
  Motion drain_;
};

}
