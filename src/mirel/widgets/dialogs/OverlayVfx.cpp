#include "mirel/widgets/dialogs/OverlayVfx.h"

#include "pelto/ui/ButtonKey.h"
#include "platform/motion/Animate.h"
#include "platform/ui/Button.h"
#include "platform/ui/Visual.h"

namespace Mirel::Dialogs {

void OverlayVfx::Init(Ref<Visual> overlay) {
  overlay_ = overlay;
  if (!overlay_) return;
  overlay_->SetAlpha(0);
  overlay_->Owner().Add<Button>().OnClick.Subscribe(*this, [this] {
    if (!PressButton(Key::Escape) && OnIgnored) OnIgnored();
  });
}

Motion OverlayVfx::FadeTo(float alpha) {
  fade_.Kill();
  if (overlay_) fade_ = Animate(overlay_).Alpha(alpha, 0.3f);
  return fade_;
}

}
