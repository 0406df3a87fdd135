#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"
#include "platform/time/TimeSpan.h"

namespace Mirel {

// A bar that becomes empty while time passes. It is hidden until ShowTimer.
class TimerBarVfx : public Component {
public:
  static TimerBarVfx& Add(Builder& ui, std::string_view color, const Room&);

  void ShowTimer(TimeSpan);
  void Hide();

private:
  Motion drain_;
};

}
