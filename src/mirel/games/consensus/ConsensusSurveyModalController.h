#pragma once
#include "mirel/widgets/dialogs/FormModal.h"

namespace Mirel::Consensus {

class ConsensusSurveyModalController : public Dialogs::FormModal {
public:
  static constexpr int LengthLimit = 30;

  struct Subject {
    std::string Question;
    std::string Language, Country;  // those of the puzzle, for analytics
  };

  void Init(Subject, Action onClose);

  Ref<TextController> QuestionText;

private:
  Task<> Send(std::string answer) override;

  Subject subject_;
};

extern const Template<ConsensusSurveyModalController> ConsensusSurveyModalTemplate;

// `onClose` runs when the dialog has closed, even if no answer was sent.
LegacyModalSceneData ConsensusSurveyModal(ConsensusSurveyModalController::Subject, Action onClose);

}
