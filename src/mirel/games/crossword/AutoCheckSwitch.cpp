/*
 * Builds the auto-check button with its label, toggle, lock icon and a glowing edge. The lock and
 * the edge are created at once but stay unseen: Lock puts the icon in the toggle's place, and
 * Blink makes the edge flash.
 */
#include "mirel/games/crossword/AutoCheckSwitch.h"

#include "pelto/design/DsImage.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Crossword {

AutoCheckSwitch& AutoCheckSwitch::Add(Builder& row) {
  Stack room{.Height = 62, .Grow = 1.1f, .Spacing = 7, .Padding = Margins::Of(11, 0), .Stretch = false};
  auto face = row.Pressable("Ghost", room, Axis::Horizontal);
  auto& button = Clickable<AutoCheckSwitch>("AutoCheck", face.Control());
  face.Text("pill", TextKey::powerup_auto_check_label);
  button.toggle_ = SlidingToggle::Add(face, "Switch");
  // Presses pass through the toggle, so that the button around it gets them.
  button.toggle_->Owner().Add<CanvasGroup>().BlocksPointer = false;
  button.lock_ = face.Icon("lock", 26, "soft").Owner();
  button.lock_->SetActive(false);

  button.edge_ = face.Filling("Edge").Boxed("beacon").Add<CanvasGroup>();
  button.edge_->SetAlpha(0);
  return button;
}

void AutoCheckSwitch::Lock() {
  toggle_->Owner().SetActive(false);
  lock_->SetActive(true);
}

void AutoCheckSwitch::Blink() {
  // An earlier blink has to end first, or two sequences would change the same alpha.
  StopBlinking();
  blink_ = Sequence(*this)
               .Append(Animate(edge_).Alpha(1, 0.2f).With(Ease::OutSine))
               .Insert(0.3, Animate(edge_).Alpha(0, 0.2f).With(Ease::InQuad))
               .Loop(5);
}

}
