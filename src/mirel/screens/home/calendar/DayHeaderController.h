#pragma once
#include "mirel/screens/home/calendar/DayButtonController.h"
#include "platform/motion/Motion.h"

namespace Platform {
class ScrollView;
}

namespace Mirel::Home {

// The days of a month, in a row that scrolls. The owner of this component knows which day is selected.
class DayHeaderController : public Component {
public:
  static DayHeaderController& Add(Builder& column, float sideMargin);

  void SetupDayButtons(const CalendarMonth&, DateTime today, DayAction);
  void UpdateButtonStates(DateTime chosenDay);
  void CentralizeScrollAtDay(int number);

  DayButtonController* GetButton(int number) const;  // null if the month has no such day

protected:
  void Created() override { MindPlace(); }
  void PlaceChanged() override;

private:
  float PositionOf(int number) const;

  Ref<ScrollView> scroll_;
  std::vector<Ref<DayButtonController>> buttons_;
  Motion tween_;
  int centeredDay_ = 1;
  float width_ = 0;
};

}
