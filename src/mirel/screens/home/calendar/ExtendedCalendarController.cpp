/*
 * Shows a month as a grid of weeks that opens and closes by changing the height of its window. The
 * window has a mask and the card is pinned to one edge of it, so the animation uncovers the card
 * instead of squeezing it. Show fills the weeks and sets both month buttons, and it can run again
 * for another month while the grid is open. Hide empties the weeks and switches the window off
 * once it has closed. Both share tween_, so one animation ends before the next begins.
 */
#include "mirel/screens/home/calendar/ExtendedCalendarController.h"

#include "mirel/screens/home/ButtonLook.h"
#include "mirel/services/locale/WritingCulture.h"
#include "pelto/design/DsImage.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "platform/layout/Fitters.h"
#include "platform/layout/LayoutElement.h"
#include "platform/motion/Animate.h"
#include "platform/time/Week.h"
#include "platform/ui/Mask.h"

namespace Mirel::Home {

namespace {

constexpr int DaysInWeek = 7;
// Six weeks are the most a month can span: 6 empty cells and 31 days make 37, which need 6 rows of
// 7. The fixed height keeps the footer in place for shorter months.
constexpr float WeekHeight = 100, WeeksHeight = 6 * WeekHeight, HeightWithoutWeeks = 160;

Builder AddCard(Builder& window) {
  auto card = window.Pinned("Card", {{0, 1}, {1, 1}}, {-44, 0}).Boxed("card");
  card.Here.Place.SetPivot({0.5f, 1});
  card.Here.Place.SetAnchoredPosition({0, -2});
  card.Add<Column>(Column::Options{.Padding = {.Left = 10, .Right = 10, .Top = 12}, .ExpandWidth = true});
  card.Add<ContentFitter>(ContentFitter::Fit::Unchanged, ContentFitter::Fit::Preferred);
  return card;
}

DayOfWeek WeekStart() { return FirstDayOfWeek(WritingCulture()); }

void AddWeekdays(Builder& card) {
  auto row = card.Row({.Height = 36});
  for (int column = 0; column < DaysInWeek; column++) {
    // If the week starts at 1, the columns get 1 to 6 and then 0.
    auto weekday = DayOfWeek((int(WeekStart()) + column) % DaysInWeek);
    row.Text("small", WeekdayAbbreviation(weekday), {.Align = HorizontalAlignment::Center, .Grow = 1});
  }
}

void Offer(ButtonController& button, DateTime month, const MonthRange& range) {
  button.SetLabel(MonthAbbreviation(month));
  // A month outside the range still gets its label, but its button is faint and can't be pressed.
  button.SetInteractable(range.Offers(month));
  SetLook(button.InnerButton(), range.Offers(month) ? ButtonLook{"key", "ink"} : ButtonLook{"day-flat", "faint"});
}

}

ExtendedCalendarController& ExtendedCalendarController::Add(Builder& column) {
  auto window = column.Child("MonthGrid", {.Height = 0});
  auto& grid = window.Add<ExtendedCalendarController>();
  window.Add<Mask>();
  auto card = AddCard(window);
  AddWeekdays(card);
  grid.weeks_ = card.Column({.Height = WeeksHeight, .Members = Align::Top}).Named("Weeks").Here;
  grid.AddFooter(card);
  window.Here.SetActive(false);
  return grid;
}

void ExtendedCalendarController::AddFooter(Builder& card) {
  card.Row({.Padding = Margins::Of(8, 0)}).Child("Line", {.Height = 2, .Grow = 1}).Boxed("plain", "line");
  auto row = card.Row({.Height = 96, .Spacing = 14, .Padding = {.Left = 8, .Right = 8, .Bottom = 4}, .Stretch = false});
  Stack button{.Width = 118, .Height = 52, .Spacing = 5, .Stretch = false};

  auto previous = row.Pressable("Key", button, Axis::Horizontal);
  previous.Icon("back", 22);
  previous.Text("strong", "");
  PreviousMonthButton = Clickable("PreviousMonth", previous.Control());

  row.Text("small", TextKey::calendar_tutorial_step1_text,
           {.Align = HorizontalAlignment::Center, .Height = 70, .Grow = 1});

  auto next = row.Pressable("Key", button, Axis::Horizontal);
  next.Text("strong", "");
  next.Icon("next", 22);
  NextMonthButton = Clickable("NextMonth", next.Control());
}

void ExtendedCalendarController::Show(const CalendarMonth& month, DateTime chosenDay, const MonthRange& range,
                                      DayAction action) {
  open_ = true;
  Resize(HeightWithoutWeeks + WeeksHeight, 1).With(Ease::OutBack);
  // Has to follow Resize, which completes an unfinished Hide, and that would switch the window off
  // again.
  Owner().SetActive(true);
  SetupDayButtons(month, chosenDay, range.Today, action);
  Offer(*PreviousMonthButton, month.Date.AddMonths(-1), range);
  Offer(*NextMonthButton, month.Date.AddMonths(1), range);
}

void ExtendedCalendarController::Hide() {
  open_ = false;
  // The day buttons go at once, so none can be pressed while the grid closes.
  weeks_->DestroyChildren();
  Resize(0, 0.3f).OnComplete([this] { Owner().SetActive(false); });
}

void ExtendedCalendarController::SetupDayButtons(const CalendarMonth& month, DateTime chosenDay, DateTime today,
                                                 const DayAction& action) {
  // With 3 leading cells it starts at -2, so the fourth cell gets day 1.
  int number = 1 - month.LeadingCells(WeekStart());  // the day of the first cell; it is below 1 if the cell is empty
  weeks_->DestroyChildren();
  weeks_->BuildBelow([&] {
    for (int week = 0; week < month.AmountOfWeeks(WeekStart()); week++) {
      auto row = Builder(*weeks_).Row({.Height = WeekHeight});
      for (int weekday = 0; weekday < DaysInWeek; weekday++) {
        auto cell = row.Row({.Grow = 1, .Padding = {.Bottom = 8}, .Stretch = false});
        auto* day = month.GetDay(number++);
        // An empty cell stays in the row and takes its share of the width, so the days beside it
        // keep their columns.
        if (!day) continue;
        auto& button = DayButtonController::AddDisc(cell, *day);
        button.Init(today, action);
        button.SetupBackgroundColor(chosenDay);
      }
    }
  });
}

Motion ExtendedCalendarController::Resize(float height, float seconds) {
  // Ends the earlier animation first, so that the height read below is its final one.
  tween_.Complete();
  auto& room = *Find<LayoutElement>();
  // Equal minimum and preferred heights without a flexible part hold the window at this height in
  // the layout.
  auto set = [&room](float now) { room.Set({.MinHeight = now, .PreferredHeight = now, .FlexibleHeight = 0}); };
  tween_ = Animate(*this).Between(room.Get().PreferredHeight, height, seconds, set);
  return tween_;
}

}
