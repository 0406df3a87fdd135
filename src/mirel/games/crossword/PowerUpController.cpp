#include "mirel/games/crossword/PowerUpController.h"

#include "mirel/widgets/controls/Texts.h"
#include "pelto/design/DsImage.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Crossword {

PowerUpController& PowerUpController::Add(Builder& body) {
  using Play::PowerUpButtonController;
  auto row = body.Row({.Spacing = 8, .Padding = {.Left = 16, .Right = 16, .Top = 4, .Bottom = 6}}).Named("PowerUps");
  auto& bar = row.Add<PowerUpController>();
  bar.AddAutoCheck(row);
  bar.RevealTileButton = PowerUpButtonController::Add(row, "RevealLetter", "reveal-letter",
                                                      TextKey::powerup_reveal_letter_label, Axis::Vertical);
  bar.LetterBombButton = PowerUpButtonController::Add(row, "LetterBomb", "bomb", "", Axis::Vertical);
  return bar;
}

void PowerUpController::AddAutoCheck(Builder& row) {
  auto face =
      row.Pressable("Ghost", {.Height = 62, .Grow = 1, .Spacing = 7, .Padding = Margins::Of(11, 0), .Stretch = false},
                    Axis::Horizontal);
  AutoCheckButton = Clickable("AutoCheck", face.Control());
  face.Text("pill", TextKey::powerup_auto_check_label);
  toggle_ = SlidingToggle::Add(face, "Switch");
  toggle_->Owner().Add<CanvasGroup>().BlocksPointer = false;
  lock_ = face.Icon("lock", 26, "soft").Owner();
  lock_->SetActive(false);

  edge_ = face.Filling("Edge").Boxed("beacon").Add<CanvasGroup>();
  edge_->SetAlpha(0);
}

void PowerUpController::LockAutoCheck() {
  toggle_->Owner().SetActive(false);
  lock_->SetActive(true);
}

void PowerUpController::AnimateAutocheckDisabled() {
  blink_.Complete();
  blink_ = Sequence(*this)
               .Append(Animate(edge_).Alpha(1, 0.2f).With(Ease::OutSine))
               .Insert(0.3, Animate(edge_).Alpha(0, 0.2f).With(Ease::InQuad))
               .Loop(5);
}

void PowerUpController::ConfigLetterBomb(bool enabled, int letters) {
  LetterBombButton->SetLabel(Filled(TextKey::powerup_letter_bomb_label, letters));
  LetterBombButton->SetActive(enabled);
}

void PowerUpController::SetPuzzleFinishedState() {
  blink_.Complete();
  AutoCheckButton->SetInteractable(false);
  RevealTileButton->SetInteractable(false);
  LetterBombButton->SetInteractable(false);
}

}
