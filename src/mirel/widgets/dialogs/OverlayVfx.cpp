/*
 * Puts an unseen button on the overlay's node and fades the overlay's alpha. Init sets the alpha
 * to 0, so Enter has to run before anything darkens.
 */
#include "mirel/widgets/dialogs/OverlayVfx.h"

#include "pelto/ui/ButtonKey.h"
#include "platform/motion/Animate.h"
#include "platform/ui/Button.h"
#include "platform/ui/TextField.h"
#include "platform/ui/Visual.h"

namespace Mirel::Dialogs {

void CloseWhenPressed(Node& background, std::function<void()> otherwise) {
  background.Add<Button>().OnClick.Subscribe([&background, otherwise = std::move(otherwise)] {
    // Looked up at the press, so a field added after Init counts too.
    auto* field = background.Parent()->FindBelow<TextField>();
    if (field && field->Owner().IsActive()) return;
    if (!PressButton(Key::Escape) && otherwise) otherwise();
  });
}

void OverlayVfx::Init(Ref<Visual> overlay) {
  overlay_ = overlay;
  if (!overlay_) return;
  overlay_->SetAlpha(0);
  CloseWhenPressed(overlay_->Owner(), [this] {
    if (OnIgnored) OnIgnored();
  });
}

Motion OverlayVfx::FadeTo(float alpha) {
  // Stops an unfinished Enter before Exit starts, or both would drive the same alpha.
  fade_.Kill();
  if (overlay_) fade_ = Animate(overlay_).Alpha(alpha, 0.3f);
  return fade_;
}

}
