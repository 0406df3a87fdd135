/*
 * Declares the header row for the chosen day. Show changes the icon of the expand button but sets
 * no click action on it.
 */
#pragma once
#include "mirel/screens/home/calendar/CalendarRules.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Home {

class MonthHeaderController : public Component {
public:
  static MonthHeaderController& Add(Builder& column);

  void Show(const CalendarDay& chosen, DateTime today, bool monthIsOpen);

  Ref<ButtonController> ExpandCalendarButton;

private:
  Ref<TextController> monthName_, remark_;
};

}
