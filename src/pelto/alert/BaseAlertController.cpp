/*
 * Shows an alert and hides it once, whether the game or the back key asks first.
 */
#include "pelto/alert/BaseAlertController.h"

#include "pelto/ui/EarlyPresses.h"
#include "platform/object/Node.h"
#include "platform/scene/Canvas.h"

namespace Pelto {

Task<> BaseAlertController::Show() {
  Canvas->Owner().SetActive(true);
  CatchEarlyPresses(Canvas->Owner());
  co_await InnerShow();
}

Task<> BaseAlertController::HideAndDestroy() {
  co_await StartHide();
  // The canvas may be gone: a second call skips the hiding and destroys it while the first still
  // waits.
  if (Canvas) Canvas->Owner().Destroy();
}

Task<> BaseAlertController::StartHide() {
  if (std::exchange(hidden_, true)) co_return;
  backManager_->Unregister(*this);
  co_await Hide();
}

void BaseAlertController::OnBackClick() {
  if (hidden_) return;
  if (onBack_)
    onBack_(*this);
  else
    HideAndDestroy().Detach();
}

}
