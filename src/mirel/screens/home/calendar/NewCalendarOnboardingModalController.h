#pragma once
#include "mirel/screens/home/calendar/CalendarRules.h"
#include "mirel/widgets/dialogs/BaseLegacyModal.h"
#include "mirel/widgets/routes/LegacyModalSceneData.h"
#include "pelto/ui/Template.h"

namespace Platform {
class CanvasGroup;
}

namespace Mirel::Home {

class DayHeaderController;

// Shows that past days can be played.
class NewCalendarOnboardingModalController : public Dialogs::BaseLegacyModal {
public:
  void Describe(const CalendarMonth&, DateTime today);
  void DidShow() override;

  struct {
    Ref<CanvasGroup> Content, Arrow;
    Ref<TextController> MonthName;
    Ref<DayHeaderController> Days;
    Ref<Node> Balloon, Hand;
    Ref<ButtonController> CloseButton, ConfirmButton;
  } Parts;

private:
  void PlayHand();

  int today_ = 1;  // the day of the month
};

extern const Template<NewCalendarOnboardingModalController> CalendarIncentiveTemplate;

// `onClose` runs when the dialog has closed.
LegacyModalSceneData CalendarIncentiveModal(Action onClose);

}
