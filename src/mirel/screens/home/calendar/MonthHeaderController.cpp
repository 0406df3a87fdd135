/*
 * Builds a header row with the month name, a remark under it and a round button, and refreshes all
 * three from the chosen day. Add creates the parts and stores the references that Show uses, so a
 * header has to come from Add before Show is called.
 */
#include "mirel/screens/home/calendar/MonthHeaderController.h"

#include "mirel/services/locale/DateWords.h"
#include "pelto/design/DsImage.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Home {

MonthHeaderController& MonthHeaderController::Add(Builder& column) {
  auto row = column.Row({.Height = 86, .Spacing = 12, .Padding = Margins::Of(22, 0), .Stretch = false});
  auto& header = row.Named("MonthHeader").Add<MonthHeaderController>();
  auto lines = row.Column({.Grow = 1, .Spacing = -2, .Members = Align::Left});
  header.monthName_ = lines.Text("title", "", {.Height = 48});
  header.monthName_->Owner().Name = "Month";
  header.remark_ = lines.Text("small", "", {.Height = 26});
  header.remark_->Owner().Name = "DayRemark";
  header.ExpandCalendarButton = Clickable("Calendar", row.Round("down"));
  return header;
}

void MonthHeaderController::Show(const CalendarDay& chosen, DateTime today, bool monthIsOpen) {
  monthName_->SetText(MonthTitle(chosen.DateUtc));
  ExpandCalendarButton->Owner().FindBelow<DsImage>()->SetSprite(DsImageComponent(monthIsOpen ? "close" : "down"));
  // An open month takes precedence: the tutorial text is shown even when today is chosen.
  if (monthIsOpen)
    remark_->SetTextKey(TextKey::calendar_tutorial_step3_text);
  else if (chosen.DateUtc == today)
    remark_->SetTextKey(NextStepOf(chosen));
  else
    remark_->SetText(DateWords(chosen.DateUtc));
}

}
