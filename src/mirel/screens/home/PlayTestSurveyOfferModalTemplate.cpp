/*
 * Builds the survey dialog from top to bottom: title, description, a yes/no question, a text area
 * with a length limit, then the buttons and a toast. The survey component is added first, and the
 * controls it has to reach are stored in its Parts while the rest is built.
 */
#include "mirel/screens/home/PlayTestOfferSurveyModalController.h"
#include "mirel/widgets/controls/FeedbackController.h"
#include "mirel/widgets/dialogs/CountedTextArea.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "platform/ui/TextField.h"
#include "platform/ui/Toggle.h"

namespace Mirel::Home {

using Survey = PlayTestOfferSurveyModalController;

// Makes one answer of the question. The row must already have a ToggleGroup, since the answer
// joins the one it finds there; the template adds it before the first answer.
static Toggle& AddAnswer(Builder& row, std::string name, TextKey label) {
  auto face = row.Switchable("Ghost", {.Height = 62, .Grow = 1});
  face.Text("strong", label);
  auto& toggle = face.Control<Toggle>();
  toggle.Owner().Name = std::move(name);
  row.Here.Find<ToggleGroup>()->Add(toggle);
  return toggle;
}

const Template<Survey> PlayTestSurveyOfferModalTemplate = [](Builder& ui) -> Survey& {
  auto panel = Dialogs::DialogPanel(ui);
  auto& dialog = panel.Add<Survey>();
  auto& parts = dialog.Parts;
  panel.Text("heading", TextKey::playtest_feedback_modal_title);
  parts.Description = panel.Text("body", "");

  auto form = panel.Column({.Spacing = 12, .Padding = {.Top = 14}});
  form.Text("strong", TextKey::playtest_feedback_modal_game_mode_added_question);
  auto answers = form.Row({.Spacing = 16, .Padding = {.Bottom = 18}});
  answers.Add<ToggleGroup>();
  parts.WantToPlayToggle = AddAnswer(answers, "Yes", TextKey::playtest_feedback_modal_game_mode_added_yes_answer);
  parts.DoNotWantToPlayToggle = AddAnswer(answers, "No", TextKey::playtest_feedback_modal_game_mode_added_no_answer);
  form.Text("strong", TextKey::playtest_feedback_modal_anything_to_share_question);
  // The limit comes from the survey class, so it has to be changed there and not here.
  parts.FeedbackInput = Dialogs::AddCountedTextArea(form, "Opinion", Survey::LengthLimit);

  auto buttons = Dialogs::DialogButtons(panel);
  parts.ReportButton = Clickable(
      "Ok", buttons.Button("Primary", {.Text = TextKey::playtest_feedback_modal_send_feedback_button, .Grow = 1}),
      {Key::Enter});
  parts.CloseButton = Dialogs::AddCloseButton(panel);
  parts.Toast = Dialogs::AddToastBelow(panel);
  return dialog;
};

}
