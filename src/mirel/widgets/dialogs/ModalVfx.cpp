/*
 * Opens and closes a panel by scaling it between 0 and 1, with a fade if Init asked for one. Open
 * and Close share motion_: each stores its own motion there and kills the one before, so the two
 * don't pull at the scale together.
 */
#include "mirel/widgets/dialogs/ModalVfx.h"

#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Dialogs {

void ModalVfx::Init(bool doFade) {
  Place().SetScale(0);
  if (!doFade) return;
  if (!fade_) fade_ = Owner().Add<CanvasGroup>();
  fade_->SetAlpha(0);
}

Task<> ModalVfx::Open() {
  // Undoes the deactivation at the end of Close, so that a closed panel can open again.
  Owner().SetActive(true);
  auto opening = Sequence(*this).Append(Animate(*this).Scale(1, 0.3f).With(Ease::OutBack));
  if (fade_) opening.Join(Animate(fade_).Alpha(1, 0.35f));
  std::exchange(motion_, opening).Kill();
  co_await opening;
}

Task<> ModalVfx::Close() {
  auto closing = Sequence(*this).Append(Animate(*this).Scale(0, 0.3f));
  if (fade_) closing.Join(Animate(fade_).Alpha(0, 0.3f));
  // Waits for the end of the motion, because an inactive node would vanish at once.
  closing.OnComplete([this] { Owner().SetActive(false); });
  std::exchange(motion_, closing).Kill();
  co_await closing;
}

}
