/*
 * Labels a button with a month and a day, such as "December 15", and gives it a single-click
 * action.
 */
#include "mirel/screens/home/calendar/DailyButtonController.h"

#include "mirel/screens/home/calendar/CalendarRules.h"
#include "mirel/widgets/controls/Texts.h"

namespace Mirel::Home {

DailyButtonController& DailyButtonController::Add(Builder& ui) {
  return Clickable<DailyButtonController>("Date", ui.Button("Ghost", "-"));
}

void DailyButtonController::Init(DateTime date, Action clickAction) {
  // The placeholder of the month text takes the day here, while MonthTitle puts the year there.
  SetLabel(Filled(GetTextKeyByMonth(date.Month()), date.Day()));
  SetSingleClick(std::move(clickAction));
}

}
