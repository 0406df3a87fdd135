#pragma once
#include "mirel/play/completion/PuzzleCompleteScene.h"
#include "mirel/widgets/controls/ButtonController.h"

namespace Mirel::Consensus {

// A card on the completion screen that opens the survey.
class ConsensusSurveyTooltipController : public Component {
public:
  static ConsensusSurveyTooltipController& Add(Play::PuzzleCompleteScene&, const std::string& question);
  void Init(Play::PuzzleCompleteScene&, std::string question);

private:
  Ref<ButtonController> openButton_, closeButton_;
};

void TryShowSurvey(Play::PuzzleCompleteScene&);

}
