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

// The calendar of the home page, as a strip of days or as a whole month. The month and the chosen day are those of the
// calendar service, so they last from one visit to the next.
class CalendarController : public Component {
public:
  static CalendarController& Add(Builder& page);

  void Init(IGenericSceneManager&);
  void Refresh();                                                // shows the service's month and day anew, as a strip
  void Describe(CalendarMonth, DateTime chosenDay, MonthRange);  // shows them without asking any service

  void ExpandCalendar();
  void CollapseCalendar();
  bool IsExpanded() const;
  void ChangeDay(int delta);  // by one day; over the month's edge it loads the next month
  bool IsChangingMonth() const { return !monthChange_.Done(); }

  const CalendarDay& SelectedDay() const { return selectedDay_; }  // without puzzles if the month lacks it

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
