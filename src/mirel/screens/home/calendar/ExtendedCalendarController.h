/*
 * Declares a month view that can be opened and closed. Its open flag and resize motion are
 * private, while the two month buttons are public for other code to reach.
 */
#pragma once
#include "mirel/screens/home/calendar/DayButtonController.h"
#include "platform/motion/Motion.h"

namespace Mirel::Home {

// Shows a whole month, with a row for each week.
class ExtendedCalendarController : public Component {
public:
  static ExtendedCalendarController& Add(Builder& column);

  void Show(const CalendarMonth&, DateTime chosenDay, const MonthRange&, DayAction);
  void Hide();
  bool IsOpen() const { return open_; }

  Ref<ButtonController> PreviousMonthButton, NextMonthButton;

private:
  void AddFooter(Builder& card);
  void SetupDayButtons(const CalendarMonth&, DateTime chosenDay, DateTime today, const DayAction&);
  Motion Resize(float height, float seconds);

  Ref<Node> weeks_;
  // Held between calls, so that a later call can still reach the motion.
  Motion tween_;
  bool open_ = false;
};

}
