#pragma once
#include "mirel/play/completion/PuzzleCompleteScene.h"
#include "mirel/widgets/controls/ButtonController.h"

namespace Mirel::Consensus {

// A card above the footer of the completion screen. It shows the survey's question and opens the dialog to answer it.
class ConsensusSurveyTooltipController : public Component {
public:
  static ConsensusSurveyTooltipController& Add(Play::PuzzleCompleteScene&, const std::string& question);
  void Init(Play::PuzzleCompleteScene&, std::string question);

private:
  Ref<ButtonController> openButton_, closeButton_;
};

// Requests a survey, and adds the card if there is one.
void TryShowSurvey(Play::PuzzleCompleteScene&);

}
