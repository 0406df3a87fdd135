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

// The dialog isn't shown again until the game is restarted, even if the player closes it without an answer.
LegacyModalSceneData PlayTestOfferSurveyModal(Action onClose);

}
