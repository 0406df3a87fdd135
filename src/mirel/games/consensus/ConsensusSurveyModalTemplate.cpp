/*
 * Builds the dialog in which a player answers the survey question: a form with fixed texts, a card
 * for the question and one input field with a counter. The template creates the parts and links
 * them to the controller. It leaves the question itself empty, so that text has to be set through
 * QuestionText once the dialog exists.
 */
#include "mirel/games/consensus/ConsensusSurveyModalController.h"
#include "mirel/widgets/dialogs/CountedTextArea.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "platform/ui/TextField.h"

namespace Mirel::Consensus {

using namespace Dialogs;

const Template<ConsensusSurveyModalController> ConsensusSurveyModalTemplate =
    [](Builder& ui) -> ConsensusSurveyModalController& {
  auto panel = DialogPanel(ui);
  auto& dialog = panel.Add<ConsensusSurveyModalController>();
  auto form = dialog.BuildForm(panel, {.Icon = "people",
                                       .Color = "consensus",
                                       .Title = TextKey::consensus_survey_title,
                                       .Message = TextKey::consensus_survey_body,
                                       .SendLabel = TextKey::consensus_survey_button,
                                       .Thanks = TextKey::consensus_survey_confirmed});

  auto card = form.Column({.Padding = Margins::Of(20, 18)}).Boxed("wash", "consensus-wash");
  dialog.QuestionText = card.PlayerText("strong");
  dialog.FeedbackInput = form.Field(TextKey::consensus_survey_tooltip_input);
  dialog.FeedbackInput->Owner().Name = "SurveyAnswer";
  // The counter works on the field, so FeedbackInput has to be set before this call.
  AddCounter(form, *dialog.FeedbackInput, ConsensusSurveyModalController::LengthLimit);
  return dialog;
};

}
