/*
 * Keeps the month and the selected day of the home calendar and passes them to its parts: the
 * month header, the strip of days, the reward bar and the month grid. A press on a day in the
 * strip or the grid comes back through the action from Choose, is stored in the service and is
 * then shown by ShowSelection. Add has to come first, then Init, which gives access to the
 * services. The strip shows while the calendar is collapsed and the grid while it is expanded.
 */
#include "mirel/screens/home/calendar/CalendarController.h"

#include "mirel/screens/home/calendar/DailyRewardProgressBarController.h"
#include "mirel/screens/home/calendar/DayHeaderController.h"
#include "mirel/screens/home/calendar/ExtendedCalendarController.h"
#include "mirel/screens/home/calendar/MonthHeaderController.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/calendar/CalendarService.h"
#include "mirel/widgets/input/SwipeController.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "mirel/widgets/scene/IGenericSceneManager.h"

namespace Mirel::Home {

using Analytics::MirelAnalyticsService;
using Calendar::CalendarService;

CalendarController& CalendarController::Add(Builder& page) {
  auto column = page.Column().Named("CalendarArea");
  auto& calendar = column.Add<CalendarController>();
  calendar.swipe_ = column.Add<SwipeController>();
  calendar.monthHeader_ = MonthHeaderController::Add(column);
  calendar.strip_ = DayHeaderController::Add(column, /*sideMargin=*/22);
  calendar.rewardBar_ = DailyRewardProgressBarController::Add(column);
  calendar.grid_ = ExtendedCalendarController::Add(column);
  return calendar;
}

void CalendarController::Init(IGenericSceneManager& screen) {
  screen_ = &screen;
  Refresh();

  monthHeader_->ExpandCalendarButton->SetClick([this] {
    if (IsExpanded()) return CollapseCalendar();
    screen_->GetService<MirelAnalyticsService>().calendar_open();
    ExpandCalendar();
  });
  grid_->PreviousMonthButton->SetClick([this] { ChangeMonth(-1); });
  grid_->NextMonthButton->SetClick([this] { ChangeMonth(+1); });
  swipe_->Init([this] { OnSwipe(+1); }, [this] { OnSwipe(-1); });
  // The calendar starts collapsed, and CollapseCalendar returns early then, so the swipe has to be
  // disabled here. ExpandCalendar enables it.
  swipe_->Disable();
}

void CalendarController::Refresh() {
  auto& service = screen_->GetService<CalendarService>();
  CollapseCalendar();
  Describe(service.CurrentMonth(), service.SelectedDate, {service.EarliestDateAvailable(), WallClock::Today()});
  DayChanged.Emit();
}

void CalendarController::Describe(CalendarMonth month, DateTime chosenDay, MonthRange range) {
  month_ = std::move(month);
  range_ = range;
  auto* day = month_.Find(chosenDay);
  selectedDay_ = day ? *day : CalendarDay{.DateUtc = chosenDay};
  SetupStrip();
  ShowSelection();
  strip_->CentralizeScrollAtDay(selectedDay_.Day());
}

bool CalendarController::IsExpanded() const { return grid_->IsOpen(); }

void CalendarController::ExpandCalendar() {
  if (IsExpanded()) return;
  // ShowSelection reads IsExpanded, so the grid has to be opened first. CollapseCalendar hides it
  // first for the same reason.
  ShowGrid();
  ShowSelection();
  swipe_->Enable();
  Toggled.Emit(true);
}

void CalendarController::CollapseCalendar() {
  if (!IsExpanded()) return;
  grid_->Hide();
  ShowSelection();
  // The strip scrolls only while it is working, so this comes after ShowSelection has activated
  // it.
  strip_->CentralizeScrollAtDay(selectedDay_.Day());
  swipe_->Disable();
  Toggled.Emit(false);
}

void CalendarController::OnDayButtonClicked(const CalendarDay& day, bool collapseCalendar) {
  if (day.DateUtc > range_.Today) return;
  if (collapseCalendar) CollapseCalendar();
  // A press on the selected day can close the grid but does nothing more: no event and no
  // analytics.
  if (day.DateUtc == selectedDay_.DateUtc) return;

  selectedDay_ = day;
  screen_->GetService<CalendarService>().SelectedDate = day.DateUtc;
  ShowSelection();
  strip_->CentralizeScrollAtDay(day.Day());
  DayChanged.Emit();
  screen_->GetService<MirelAnalyticsService>().calendar_day_click(day.DateUtc, day.TargetPuzzlesEstrela);
}

void CalendarController::ChangeDay(int delta) {
  auto date = selectedDay_.DateUtc.AddDays(delta);
  // One step from 31 January leads to 1 February, so the next month is loaded. LoadMonth then
  // selects its first day, or today if the month has it.
  if (date.Month() != selectedDay_.DateUtc.Month()) return ChangeMonth(delta);
  if (auto* day = month_.Find(date)) OnDayButtonClicked(*day, /*collapseCalendar=*/true);
}

void CalendarController::ChangeMonth(int delta) {
  if (!IsChangingMonth() && range_.Offers(month_.Date.AddMonths(delta))) monthChange_ = LoadMonth(delta);
}

Task<> CalendarController::LoadMonth(int delta) {
  auto& service = screen_->GetService<CalendarService>();
  // Counts from the first of the month, because the 31st has no match in a shorter month.
  auto date = DateTime(month_.Year(), month_.Month(), 1).AddMonths(delta);
  auto response =
      co_await Loading::ShowLoading(screen_->GetApplication(), [&] { return service.RequestCalendar(date); });
  // The component may have been removed during the wait, and its fields must not be touched then.
  if (Gone()) co_return;

  month_ = response.Data;
  SetupStrip();
  if (auto* day = DayOnArrival(month_, delta, range_.Today)) OnDayButtonClicked(*day, /*collapseCalendar=*/false);
  // OnDayButtonClicked does not repaint the grid, so an open grid is rebuilt last, with the new
  // selected day.
  if (IsExpanded()) ShowGrid();
}

void CalendarController::SetupStrip() { strip_->SetupDayButtons(month_, range_.Today, Choose()); }

void CalendarController::ShowGrid() { grid_->Show(month_, selectedDay_.DateUtc, range_, Choose()); }

void CalendarController::ShowSelection() {
  monthHeader_->Show(selectedDay_, range_.Today, IsExpanded());
  strip_->Owner().SetActive(!IsExpanded());
  strip_->UpdateButtonStates(selectedDay_.DateUtc);
  if (IsExpanded())
    rewardBar_->Owner().SetActive(false);
  else
    rewardBar_->UpdateDay(selectedDay_, range_.Today);
}

DayAction CalendarController::Choose() {
  return [this](const CalendarDay& day) { OnDayButtonClicked(day, /*collapseCalendar=*/true); };
}

}
