/*
 * Registers previews of shared dialogs, toasts and a choice list. Most fill a ready template, but
 * the quit dialog and the choice list are built on a bare scrim.
 */
#include "drive/previews/Previews.h"
#include "mirel/widgets/controls/FeedbackController.h"
#include "mirel/widgets/controls/SelectableScrollerController.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "mirel/widgets/dialogs/GiveUp.h"
#include "mirel/widgets/dialogs/QuitGame.h"
#include "mirel/widgets/dialogs/ReportPuzzleModalController.h"
#include "pelto/text/TextKeys.h"
#include "platform/motion/Sequence.h"
#include "platform/ui/TextField.h"

namespace Drive {

namespace {

using namespace Dialogs;

void AddGiveUp(Builder& page) { AddDialog(page, BasicModalTemplate).Init(GiveUpContent(PuzzleType::Sudoku, 6)); }

void AddQuitGame(Builder& page) {
  auto data = QuitGame();
  // SetUp takes what Build returns, so the dialog has to be built under the scrim first.
  data.SetUp(data.Build(AddScrim(page).Here));
}

void AddToasts(Builder& page) {
  using enum FeedbackViewColor;
  // The three toasts are anchored at different heights, so that one picture can show them all
  // without overlap.
  FeedbackController::Add(page, Anchors::At(0.5f, 0.7f)).ShowFeedback(TextKey::rungle_wrong, Red);
  FeedbackController::Add(page, Anchors::At(0.5f, 0.5f)).ShowFeedback(TextKey::report_puzzle_confirmed, Green);
  FeedbackController::Add(page, Anchors::At(0.5f, 0.3f)).ShowFeedback(TextKey::report_puzzle_failed_back, Red);
}

// Returns the dialog so that "report-thanks" can take it on to the thank-you state.
ReportPuzzleModalController& AddReport(Builder& page) {
  auto& dialog = AddDialog(page, ReportPuzzleModalTemplate);
  dialog.Init({}, {});
  // The field is selected late, so that its caret is visible when the picture is taken.
  Sequence(dialog).Wait(0.8f).Call([field = dialog.FeedbackInput] {
    // Runs 0.8 seconds later, after AddReport has returned, so the lambda holds its own copy of
    // the field pointer.
    field->SetText("The clue for 7 across fits two words, and the crossings don’t tell which.");
    field->Select();
  });
  return dialog;
}

void AddChoices(Builder& page) {
  auto scrim = AddScrim(page);
  auto panel = DialogPanel(scrim);
  auto& list = SelectableScrollerController::Add(panel, {.Height = 290});
  // Counted from zero, 5 is Nederlands, the sixth of eight.
  list.Init({"Deutsch", "English", "Español", "Français", "Italiano", "Nederlands", "Português", "Türkçe"}, 5);
}

const RegisterPreviews Registered{
    {"give-up", AddGiveUp},  {"quit", AddQuitGame},
    {"report", AddReport},   {"report-thanks", [](Builder& page) { AddReport(page).ShowValidFeedback(); }},
    {"choices", AddChoices}, {"toast", AddToasts},
};

}

}
