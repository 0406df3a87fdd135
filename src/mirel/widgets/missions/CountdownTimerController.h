#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"
#include "platform/time/DateTime.h"

namespace Mirel::Missions {

// Shows a time such as "5 d 13 h".
class CountdownTimerController : public Component {
public:
  static CountdownTimerController& Add(Builder&);
  static Words CreateTimerText(TimeSpan);

  // Replaces an earlier countdown. The action runs a moment late, so that the server's clock has reached the end.
  void StartCountdown(TimeSpan, Action onCountdownEnd);
  void StopCountdown() { ++generation_; }

private:
  Task<> Count(DateTime end, Action onCountdownEnd);

  Ref<TextController> timerText_;
  int generation_ = 0;  // the number of the latest countdown; earlier ones stop
};

}
