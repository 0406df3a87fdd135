/*
 * Waits for the share service to report a copy, and then shows a short green message on a canvas
 * of its own.
 */
#include "mirel/widgets/share/CopiedToast.h"

#include "mirel/services/share/ShareService.h"
#include "mirel/widgets/controls/FeedbackController.h"
#include "pelto/text/TextKeys.h"
#include "platform/scene/Canvas.h"

namespace Mirel::Share {

void CopiedToast::Created() {
  shares_.OnCopied.Subscribe(*this, [this] { Show(); });
}

// The message is created anew each time, because the colours may have changed.
void CopiedToast::Show() {
  constexpr int AboveTheLoadingOverlay = 2400;
  constexpr float ShownSeconds = 2.5f;
  // A second copy within 2.5 seconds replaces the first message, so they don't pile up.
  if (canvas_) canvas_->Destroy();
  canvas_ = Owner().AddChild("Canvas");
  // The message gets its own canvas, because its order must be higher than that of the loading
  // overlay.
  canvas_->Add<Canvas>(AboveTheLoadingOverlay);

  Builder page(*canvas_);
  auto& toast = FeedbackController::Add(page, Anchors::At(0.5f, 0), {0, 150});
  toast.ShowFeedback(TextKey::share_copied_toast, ShownSeconds, FeedbackViewColor::Green);
}

}
