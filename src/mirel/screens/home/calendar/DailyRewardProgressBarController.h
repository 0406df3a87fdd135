#pragma once
#include "mirel/screens/home/calendar/CalendarRules.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Sequence.h"

namespace Mirel::Home {

// Shakes the icon on its node and lets a shine pass over it.
class DailyRewardMilestoneVfx : public Component {
public:
  static constexpr float IdleInterval = 5;  // seconds

  void Feedback(float delay);  // once
  void Idle();                 // again and again

private:
  Sequence Shake(float delay);
  void SetSlide(float);

  Motion tween_;
};

// Today's progress towards the goal and the star, with a segment for each puzzle.
class DailyRewardProgressBarController : public Component {
public:
  static DailyRewardProgressBarController& Add(Builder& column);

  void UpdateDay(const CalendarDay& chosen, DateTime today);  // hidden for any other day than today
};

}
