#pragma once
#include "mirel/screens/home/calendar/DayButtonController.h"
#include "platform/motion/Motion.h"

namespace Mirel::Home {

// Shows a whole month, with a row for each week and buttons for the months before and after. It takes no room while it
// is closed.
class ExtendedCalendarController : public Component {
public:
  static ExtendedCalendarController& Add(Builder& column);

  // Opens the month. If one is already open, replaces it.
  void Show(const CalendarMonth&, DateTime chosenDay, const MonthRange&, DayAction);
  void Hide();
  bool IsOpen() const { return open_; }

  Ref<ButtonController> PreviousMonthButton, NextMonthButton;

private:
  void AddFooter(Builder& card);
  void SetupDayButtons(const CalendarMonth&, DateTime chosenDay, DateTime today, const DayAction&);
  Motion Resize(float height, float seconds);

  Ref<Node> weeks_;
  Motion tween_;
  bool open_ = false;
};

}
