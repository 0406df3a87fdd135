#include "mirel/widgets/controls/FeedbackController.h"
#include "mirel/widgets/dialogs/CountedTextArea.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "mirel/widgets/dialogs/ReportPuzzleModalController.h"
#include "pelto/ui/TextController.h"
#include "platform/ui/TextField.h"

namespace Mirel::Dialogs {

const Template<ReportPuzzleModalController> ReportPuzzleModalTemplate =
    [](Builder& ui) -> ReportPuzzleModalController& {
  auto panel = DialogPanel(ui);
  auto& dialog = panel.Add<ReportPuzzleModalController>();
  auto& parts = dialog.Parts;
  parts.Icon = DialogIcon::Add(panel, "report", "flame");
  panel.Text("heading", TextKey::report_puzzle_title);

  auto form = panel.Column({.Spacing = 14});
  parts.Form = form.Here;
  DialogMessage(form, TextKey::report_puzzle_body);
  parts.FeedbackInput = AddCountedTextArea(form, "ReportText", ReportPuzzleModalController::CharacterLimit);
  parts.ConfirmationText = panel.Text("body", TextKey::report_puzzle_confirmed).Owner();
  parts.ConfirmationText->SetActive(false);

  auto buttons = DialogButtons(panel);
  parts.OkButton = Clickable("Ok", buttons.Button("Primary", {.Text = TextKey::report_puzzle_button, .Grow = 1}));
  parts.CloseButton = AddCloseButton(panel);
  auto below = panel.Pinned("Below", Anchors::At(0.5f, 0), {}, {0, -26});
  parts.Toast = FeedbackController::Add(below, Anchors::At(0.5f, 1));
  return dialog;
};

}
