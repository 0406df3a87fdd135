#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"
#include "platform/time/DateTime.h"

namespace Mirel::Missions {

// A small clock with the time that is left, such as "5 d 13 h".
class CountdownTimerController : public Component {
public:
  static CountdownTimerController& Add(Builder&);
  static Words CreateTimerText(TimeSpan);

  // Replaces an earlier countdown. The action runs a moment after the end, so that it has also come on the server's
  // clock.
  void StartCountdown(TimeSpan, Action onCountdownEnd);
  void StopCountdown() { ++generation_; }

private:
  Task<> Count(DateTime end, Action onCountdownEnd);

  Ref<TextController> timerText_;
  int generation_ = 0;  // the number of the latest countdown; earlier ones stop
};

}
