/*
 * Builds a pressable face with a label, a toggle, a hidden lock and a glowing edge. The toggle
 * only displays a state: Show sets it, and Lock puts the lock in its place.
 */
#include "mirel/play/controls/HelpSwitch.h"

#include "pelto/design/DsImage.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Play {

HelpSwitch& HelpSwitch::Add(Builder& row, std::string name, const Words& label) {
  Stack room{.Height = 62, .Grow = 1.1f, .Spacing = 7, .Padding = Margins::Of(11, 0), .Stretch = false};
  auto face = row.Pressable("Ghost", room, Axis::Horizontal);
  auto& button = Clickable<HelpSwitch>(std::move(name), face.Control());
  face.Text("pill", label);
  button.toggle_ = SlidingToggle::Add(face, "Switch");
  // Presses pass through the toggle to the button around it.
  button.toggle_->Owner().Add<CanvasGroup>().BlocksPointer = false;
  button.lock_ = face.Icon("lock", 26, "soft").Owner();
  button.lock_->SetActive(false);

  button.edge_ = face.Filling("Edge").Boxed("beacon").Add<CanvasGroup>();
  button.edge_->SetAlpha(0);
  return button;
}

void HelpSwitch::Lock() {
  toggle_->Owner().SetActive(false);
  lock_->SetActive(true);
}

void HelpSwitch::Blink() {
  // An earlier blink is finished first, so that two sequences never fight over the edge.
  StopBlinking();
  blink_ = Sequence(*this)
               .Append(Animate(edge_).Alpha(1, 0.2f).With(Ease::OutSine))
               .Insert(0.3, Animate(edge_).Alpha(0, 0.2f).With(Ease::InQuad))
               .Loop(5);
}

}
