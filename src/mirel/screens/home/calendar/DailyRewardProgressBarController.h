#pragma once
#include "mirel/screens/home/calendar/CalendarRules.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Sequence.h"

namespace Mirel::Home {

class DailyRewardMilestoneVfx : public Component {
public:
  static constexpr float IdleInterval = 5;  // in seconds

  void Feedback(float delay);  // runs the animation once
  void Idle();                 // repeats the animation

private:
  Sequence Shake(float delay);
  void SetSlide(float);

  Motion tween_;
};

class DailyRewardProgressBarController : public Component {
public:
  static DailyRewardProgressBarController& Add(Builder& column);

  void UpdateDay(const CalendarDay& chosen, DateTime today);  // hides the bar if another day than today is selected
};

}
