#pragma once
#include "mirel/widgets/dialogs/BaseLegacyModal.h"

namespace Platform {
class TextField;
class Toggle;
}

namespace Mirel {
class FeedbackController;
}

namespace Mirel::Home {

// Asks whether the tested game should stay, and why. What isn't sent stays in the form.
class PlayTestOfferSurveyModalController : public Dialogs::BaseLegacyModal {
public:
  static constexpr int LengthLimit = 300;

  void Init(Action onClose);
  void ShowProgress(int gamesPlayed, int totalPuzzles);

  struct {
    Ref<TextController> Description;
    Ref<Toggle> WantToPlayToggle, DoNotWantToPlayToggle;
    Ref<TextField> FeedbackInput;
    Ref<ButtonController> ReportButton, CloseButton;
    Ref<FeedbackController> Toast;
  } Parts;

private:
  std::optional<bool> Choice() const;
  std::string AnalyticsSubject() const;
  Task<> Submit();
  void Finish();

  Action onClose_;
};

extern const Template<PlayTestOfferSurveyModalController> PlayTestSurveyOfferModalTemplate;

// Answered or closed, it doesn't come again in this run. `onClose` runs when the dialog is gone.
LegacyModalSceneData PlayTestOfferSurveyModal(Action onClose);

}
