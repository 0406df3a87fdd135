/*
 * Builds the report dialog inside a panel. The controller is added first, because its own
 * BuildForm creates the common parts and returns the place for the input.
 */
#include "mirel/widgets/dialogs/CountedTextArea.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "mirel/widgets/dialogs/ReportPuzzleModalController.h"
#include "pelto/text/TextKeys.h"
#include "platform/ui/TextField.h"

namespace Mirel::Dialogs {

const Template<ReportPuzzleModalController> ReportPuzzleModalTemplate =
    [](Builder& ui) -> ReportPuzzleModalController& {
  auto panel = DialogPanel(ui);
  auto& dialog = panel.Add<ReportPuzzleModalController>();
  auto form = dialog.BuildForm(panel, {.Icon = "report",
                                       .Color = "flame",
                                       .Title = TextKey::report_puzzle_title,
                                       .Message = TextKey::report_puzzle_body,
                                       .SendLabel = TextKey::report_puzzle_button,
                                       .Thanks = TextKey::report_puzzle_confirmed});
  // Comes after BuildForm, since the text area goes into the form that it returns. The limit is
  // the controller's constant.
  dialog.FeedbackInput = AddCountedTextArea(form, "ReportText", ReportPuzzleModalController::CharacterLimit);
  return dialog;
};

}
