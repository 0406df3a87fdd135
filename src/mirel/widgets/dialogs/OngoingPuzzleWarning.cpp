/*
 * Warns that another puzzle is still in progress, and shows its time and difficulty between two
 * messages. The template builds the card and stores the references, and Init later fills in the
 * values and connects the two buttons. The row with time and difficulty is a component of its own,
 * which finds its parts while it is built and is updated through Setup.
 */
#include "mirel/widgets/dialogs/OngoingPuzzleWarning.h"

#include "mirel/widgets/dialogs/DialogPanel.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Dialogs {

OngoingPuzzleView& OngoingPuzzleView::Add(Builder& panel) {
  auto row = panel.Row({.Height = 44, .Spacing = 14, .Stretch = false});
  auto& view = row.Add<OngoingPuzzleView>();
  view.time_ = row.Text("strong", "");
  auto pill = row.Pill("", "");
  // The pill is built without words; its background and its text are looked up here, so that Setup
  // can change them later.
  view.pill_ = *pill.Here.Find<DsImageSolid>();
  view.difficulty_ = *pill.Here.FindBelow<TextController>();
  return view;
}

void OngoingPuzzleView::Setup(bool hideTime, std::string time, const Words& difficulty, DifficultyColor level) {
  // Time, difficulty text and pill share one colour, which depends on the level alone.
  auto color = DifficultyStyle::DifficultyToColor(level);
  // Hides the time only; the difficulty stays visible.
  time_->Owner().SetActive(!hideTime);
  time_->SetText(std::move(time));
  time_->SetColor(color);
  difficulty_->SetText(difficulty);
  difficulty_->SetColor(color);
  pill_->SetColor({}, color);
}

void OngoingPuzzleWarningModalController::Init(bool hideTime, std::string time, const Words& difficulty,
                                               DifficultyColor color, Action onCancel, Action onProceed) {
  OngoingPuzzleView->Setup(hideTime, std::move(time), difficulty, color);
  // The actions go straight to the buttons and run at the press, unlike those passed to Ask, which
  // wait until the dialog has closed. Init adds nothing that closes the panel, so that is up to
  // the actions.
  StartNewPuzzleButton->SetSingleClick(std::move(onProceed));
  CancelButton->SetClick(std::move(onCancel));
}

const Template<OngoingPuzzleWarningModalController> OngoingPuzzleWarningTemplate =
    [](Builder& ui) -> OngoingPuzzleWarningModalController& {
  auto panel = DialogPanel(ui);
  auto& dialog = panel.Add<OngoingPuzzleWarningModalController>();
  panel.Text("heading", TextKey::ongoing_puzzle_modal_title);
  DialogMessage(panel, TextKey::ongoing_puzzle_modal_message);
  // The order of these calls is the order on the card, so the row stands between the question and
  // the warning.
  dialog.OngoingPuzzleView = OngoingPuzzleView::Add(panel);
  DialogMessage(panel, TextKey::ongoing_puzzle_ongoing_warning);

  // The buttons are stacked here, not side by side as in DialogButtons, but keep the same distance
  // of 16 to the text above.
  auto buttons = panel.Column({.Spacing = 14, .Padding = {.Top = 16}});
  // The primary button keeps the present puzzle, and the plainer one below it starts the new one.
  // Neither is given a key here.
  dialog.CancelButton = Clickable("Cancel", buttons.Button("Primary", TextKey::ongoing_puzzle_cancel_button));
  dialog.StartNewPuzzleButton = Clickable("StartNew", buttons.Button("Ghost", TextKey::ongoing_puzzle_proceed_button));
  return dialog;
};

}
