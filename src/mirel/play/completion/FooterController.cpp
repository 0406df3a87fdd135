/*
 * Builds the buttons below a finished puzzle and adapts them to it. Init chooses labels, styles
 * and which buttons are active. For a new result, Hide shrinks them to nothing and Enter grows
 * them back, which also lifts a block set by BlockInputs.
 */
#include "mirel/play/completion/FooterController.h"

#include "pelto/text/TextKeys.h"
#include "pelto/ui/ButtonKey.h"
#include "pelto/ui/RaycastTarget.h"
#include "platform/motion/Animate.h"

namespace Mirel::Play {

static TextKey NextLabel(const BasePuzzle& finished) {
  if (finished.IsDailyRegular()) return TextKey::modal_play_game_mode_hard_next_puzzle;
  if (finished.IsDailyHard()) return TextKey::modal_play_game_mode_regular_title;
  return TextKey::puzzle_complete_next_unlimited_button;
}

FooterController& FooterController::Add(Builder& column) {
  auto bar = column.Column({.Spacing = 18, .Padding = {.Left = 22, .Right = 22, .Top = 16, .Bottom = 28}});
  auto& footer = bar.Named("Footer").Boxed("bar").Add<FooterController>();
  footer.NextButton = Clickable(
      "Next", bar.Button("Primary", {.Text = TextKey::puzzle_complete_next_unlimited_button, .Icon = "play"}));

  auto row = bar.Row({.Spacing = 16});
  auto addHalf = [&](std::string name, std::string icon, TextKey text) -> ButtonController& {
    return Clickable(std::move(name),
                     row.Button("Ghost", {.Text = text, .Icon = std::move(icon), .Width = 0, .Height = 64, .Grow = 1}));
  };
  footer.ShareButton = addHalf("Share", "share", TextKey::puzzle_complete_share_button);
  footer.HomeButton = addHalf("Home", "home", TextKey::puzzle_complete_home_button);

  // Blocking with a target over the bar leaves the look and state of the buttons themselves
  // unchanged.
  footer.inputBlocker_ = bar.Filling("InputBlocker").Add<RaycastTarget>().Owner();
  footer.inputBlocker_->SetActive(false);
  return footer;
}

void FooterController::Init(const BasePuzzle& finished, bool hasNextPuzzle, bool canShare) {
  ShareButton->SetActive(canShare);
  NextButton->SetLabel(NextLabel(finished));
  NextButton->InnerButton().ChangeTo(finished.IsDailyRegular() ? "Hard" : "Primary");
  NextButton->SetActive(hasNextPuzzle);
  // Without a next puzzle, Next is inactive, and Home takes over both the primary style and the
  // Enter key.
  HomeButton->InnerButton().ChangeTo(hasNextPuzzle ? "Ghost" : "Primary");
  (hasNextPuzzle ? NextButton : HomeButton)->Owner().Add<ButtonKey>(Key::Enter);
}

void FooterController::Hide() {
  // Only the scale changes, so a button that Init has deactivated stays inactive when Enter scales
  // it up again.
  for (auto& button : {ShareButton, HomeButton, NextButton}) button->Place().SetScale(0);
}

void FooterController::Enter() {
  inputBlocker_->SetActive(false);
  for (auto& button : {ShareButton, HomeButton, NextButton}) Animate(button).Scale(1, 0.2f);
}

}
