#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"
#include "platform/time/DateTime.h"

namespace Mirel::Missions {

// A small clock and the time that is left: "5 d 13 h".
class CountdownTimerController : public Component {
public:
  static CountdownTimerController& Add(Builder&);
  static Words CreateTimerText(TimeSpan);

  // Replaces a countdown that runs. The action comes a moment after the end, so that the server has passed it too.
  void StartCountdown(TimeSpan, Action onCountdownEnd);
  void StopCountdown() { ++generation_; }

private:
  Task<> Count(DateTime end, Action onCountdownEnd);

  Ref<TextController> timerText_;
  int generation_ = 0;  // of the countdown that may go on
};

}
