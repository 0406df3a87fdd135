#pragma once
#include "mirel/widgets/dialogs/FormModal.h"

namespace Mirel::Consensus {

// Takes the player's answer to the survey, and thanks him once it has arrived.
class ConsensusSurveyModalController : public Dialogs::FormModal {
public:
  static constexpr int LengthLimit = 30;

  struct Subject {
    std::string Question;
    std::string Language, Country;  // of the puzzle, for analytics
  };

  void Init(Subject, Action onClose);

  Ref<TextController> QuestionText;

private:
  Task<> Send(std::string answer) override;

  Subject subject_;
};

extern const Template<ConsensusSurveyModalController> ConsensusSurveyModalTemplate;

// `onClose` runs when the dialog is gone, whether or not anything was sent.
LegacyModalSceneData ConsensusSurveyModal(ConsensusSurveyModalController::Subject, Action onClose);

}
