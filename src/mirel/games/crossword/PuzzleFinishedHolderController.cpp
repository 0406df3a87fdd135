/*
 * Builds a row with a button to share and one to go on. Add leaves them without actions, so Init
 * must be called before a press has any effect.
 */
#include "mirel/games/crossword/PuzzleFinishedHolderController.h"

#include "pelto/text/TextKeys.h"

namespace Mirel::Crossword {

PuzzleFinishedHolderController& PuzzleFinishedHolderController::Add(Builder& ui) {
  auto row = ui.Row({.Spacing = 14});
  auto& holder = row.Add<PuzzleFinishedHolderController>();
  // Both buttons have the same Grow, so they divide the spare width equally.
  holder.shareButton_ =
      Clickable("Share", row.Button("Ghost", {.Text = TextKey::share_game, .Icon = "share", .Grow = 1}));
  holder.nextPuzzleButton_ = Clickable(
      "NextPuzzle", row.Button("Primary", {.Text = TextKey::puzzle_complete_next_unlimited_button, .Grow = 1}));
  return holder;
}

void PuzzleFinishedHolderController::Init(Action onSharePuzzleClicked, Action onNextPuzzleClicked) {
  shareButton_->SetClick(std::move(onSharePuzzleClicked));
  nextPuzzleButton_->SetClick(std::move(onNextPuzzleClicked));
}

}
