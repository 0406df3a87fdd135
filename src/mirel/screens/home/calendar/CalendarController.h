#pragma once
#include "mirel/screens/home/calendar/DayButtonController.h"

namespace Mirel {
class IGenericSceneManager;
class SwipeController;
}

namespace Mirel::Home {

class DailyRewardProgressBarController;
class DayHeaderController;
class ExtendedCalendarController;
class MonthHeaderController;

// The calendar service knows the month and the selected day, so they stay the same until the next visit.
class CalendarController : public Component {
public:
  static CalendarController& Add(Builder& page);

  void Init(IGenericSceneManager&);
  void Refresh();                                                // returns to the service's month and selected day
  void Describe(CalendarMonth, DateTime chosenDay, MonthRange);  // shows this month without asking a service

  void ExpandCalendar();
  void CollapseCalendar();
  bool IsExpanded() const;
  void ChangeDay(int delta);  // `delta` is 1 or -1; loads another month if necessary
  bool IsChangingMonth() const { return !monthChange_.Done(); }

  const CalendarDay& SelectedDay() const { return selectedDay_; }  // has no puzzles if the month lacks the day

  Signal<> DayChanged;
  Signal<bool /*expanded*/> Toggled;

private:
  void OnDayButtonClicked(const CalendarDay&, bool collapseCalendar);
  void OnSwipe(int delta) { IsExpanded() ? ChangeMonth(delta) : ChangeDay(delta); }
  void ChangeMonth(int delta);
  Task<> LoadMonth(int delta);
  void SetupStrip();
  void ShowGrid();
  void ShowSelection();
  DayAction Choose();

  Ref<MonthHeaderController> monthHeader_;
  Ref<DayHeaderController> strip_;
  Ref<DailyRewardProgressBarController> rewardBar_;
  Ref<ExtendedCalendarController> grid_;
  Ref<SwipeController> swipe_;

  IGenericSceneManager* screen_ = nullptr;
  CalendarMonth month_;
  CalendarDay selectedDay_;
  MonthRange range_;
  Task<> monthChange_ = Ready();
};

}
