#include "mirel/games/consensus/ConsensusSurveyModalController.h"
#include "mirel/widgets/controls/FeedbackController.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "pelto/ui/TextController.h"
#include "platform/ui/TextField.h"

namespace Mirel::Consensus {

using namespace Dialogs;

const Template<ConsensusSurveyModalController> ConsensusSurveyModalTemplate =
    [](Builder& ui) -> ConsensusSurveyModalController& {
  auto panel = DialogPanel(ui);
  auto& dialog = panel.Add<ConsensusSurveyModalController>();
  auto& parts = dialog.Parts;
  parts.Icon = DialogIcon::Add(panel, "people", "consensus");
  panel.Text("heading", TextKey::consensus_survey_title);

  auto form = panel.Column({.Spacing = 14});
  parts.Form = form.Here;
  DialogMessage(form, TextKey::consensus_survey_body);
  auto card = form.Column({.Padding = Margins::Of(20, 18)}).Boxed("wash", "consensus-wash");
  parts.QuestionText = card.PlayerText("strong");
  parts.FeedbackInput = form.Field(TextKey::consensus_survey_tooltip_input);
  parts.FeedbackInput->Owner().Name = "SurveyAnswer";
  parts.CharLimitText = form.Text("tiny", "", {.Align = HorizontalAlignment::Right});

  parts.ConfirmationText = panel.Text("body", TextKey::consensus_survey_confirmed).Owner();
  parts.ConfirmationText->SetActive(false);
  auto buttons = DialogButtons(panel);
  parts.SendButton = Clickable("Ok", buttons.Button("Primary", {.Text = TextKey::consensus_survey_button, .Grow = 1}));
  parts.CloseButton = AddCloseButton(panel);
  auto below = panel.Pinned("Below", Anchors::At(0.5f, 0), {}, {0, -26});
  parts.Toast = FeedbackController::Add(below, Anchors::At(0.5f, 1));
  return dialog;
};

}
