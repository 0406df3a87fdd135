/*
 * Shrinks a button while it is pressed and lets it spring back on release or abort. Disabling it
 * stops the motion and restores the full size, so it can't come back half shrunk.
 */
#include "mirel/widgets/controls/ButtonVfx.h"

#include "platform/input/HitTest.h"
#include "platform/motion/Animate.h"
#include "platform/ui/Selectable.h"

namespace Mirel {

void ButtonVfx::Enabled() {
  press_.Started = [this](const Pointer& pointer) {
    if (Contains(Owner(), pointer.Position) && Find<Selectable>()->IsInteractable()) ScaleTo(PressedScale, 0.1f);
  };
  press_.Released = press_.Aborted = [this](const Pointer&) { ScaleTo(1, 0.05f); };
  press_.Enable(Owner());
}

void ButtonVfx::Disabled() {
  press_.Disable();
  scaling_.Kill();
  Place().SetScale(1);
}

void ButtonVfx::ScaleTo(float scale, float seconds) {
  // Without this, an unfinished press motion would compete with the release for the same scale.
  scaling_.Kill();
  scaling_ = Animate(*this).Scale(scale, seconds);
}

}
