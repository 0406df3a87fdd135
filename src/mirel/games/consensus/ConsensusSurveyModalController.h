#pragma once
#include "mirel/widgets/dialogs/BaseLegacyModal.h"

namespace Platform {
class TextField;
}

namespace Mirel {
class FeedbackController;
}

namespace Mirel::Dialogs {
class DialogIcon;
}

namespace Mirel::Consensus {

// Takes the player's answer to the survey and thanks him, also if it couldn't be sent: he has nothing to gain by it.
class ConsensusSurveyModalController : public Dialogs::BaseLegacyModal {
public:
  static constexpr int LengthLimit = 30;

  struct Subject {
    std::string Question;
    std::string Language, Country;  // of the puzzle, for analytics
  };

  void Init(Subject, Action onClose);
  void ShowValidFeedback();

  void DidShow() override;
  void CloseModal(bool /*backPressed*/) override { CloseThen(onClose_); }

  struct {
    Ref<Dialogs::DialogIcon> Icon;
    Ref<Node> Form, ConfirmationText;
    Ref<TextController> QuestionText, CharLimitText;
    Ref<TextField> FeedbackInput;
    Ref<ButtonController> SendButton, CloseButton;
    Ref<FeedbackController> Toast;
  } Parts;

private:
  void UpdateCounter(const std::string& text);
  Task<> Send(std::string answer);

  Subject subject_;
  Action onClose_;
  std::optional<Task<>> sending_;
};

extern const Template<ConsensusSurveyModalController> ConsensusSurveyModalTemplate;

// `onClose` runs when the dialog is gone, whether or not anything was sent.
LegacyModalSceneData ConsensusSurveyModal(ConsensusSurveyModalController::Subject, Action onClose);

}
