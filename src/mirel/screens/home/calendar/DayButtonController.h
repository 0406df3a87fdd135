#pragma once
#include "mirel/screens/home/calendar/CalendarRules.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Home {

using DayAction = std::function<void(const CalendarDay&)>;

// The node is named "Day-15", for example. Future days can't be pressed.
class DayButtonController : public ButtonController {
public:
  static DayButtonController& AddTile(Builder& strip, const CalendarDay&);  // also shows the weekday
  static DayButtonController& AddDisc(Builder& cell, const CalendarDay&);

  void Init(DateTime today, DayAction);
  void SetupBackgroundColor(DateTime chosenDay);

  const CalendarDay& Day() const { return day_; }

private:
  static DayButtonController& Add(Builder& face, const CalendarDay&, std::string shape);
  void AddRing(Builder place);
  void AddStar(Builder& face, float size, float height);

  CalendarDay day_;
  DateTime today_;
  std::string shape_;  // the name of its box in the design system, which also has the forms "-chosen" and "-flat"
  std::vector<Ref<DsImage>> segments_;
};

}
