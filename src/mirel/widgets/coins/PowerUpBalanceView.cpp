/*
 * Draws a row of pills, one for each initial use, and fills those that are still left. Setup
 * rebuilds the row from nothing, and RemoveLastActive then empties the last filled pill.
 */
#include "mirel/widgets/coins/PowerUpBalanceView.h"

namespace Mirel::Coins {

PowerUpBalanceView& PowerUpBalanceView::Add(Builder& ui) {
  auto& view = ui.Row({.Spacing = 5, .Stretch = false}).Named("PowerUpBalance").Add<PowerUpBalanceView>();
  view.Hide();
  return view;
}

void PowerUpBalanceView::Setup(int initialBalance, int remainingBalance) {
  Reset();
  for (int use = 0; use < initialBalance; ++use) {
    auto pill = Builder(Owner()).Child("Pill", {.Width = 22, .Height = 8}).Boxed("track", "off");
    // Setup(5, 3) makes five pills and fills the first three. Only the fillings are remembered, so
    // taking one away leaves its empty track in place.
    if (use < remainingBalance) filledMarks_.emplace_back(pill.Filling("Filled").Boxed("track", "coin").Here);
  }
}

void PowerUpBalanceView::RemoveLastActive() {
  if (filledMarks_.empty()) return;
  filledMarks_.back()->Destroy();
  filledMarks_.pop_back();
}

void PowerUpBalanceView::Reset() {
  filledMarks_.clear();
  Owner().DestroyChildren();
}

}
