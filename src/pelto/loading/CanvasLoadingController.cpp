/*
 * Fills in the optional texts, then switches the overlay on and calls back before Show returns.
 */
#include "pelto/loading/CanvasLoadingController.h"

#include "platform/ui/Label.h"

namespace Pelto {

void CanvasLoadingController::Show(std::function<void()> onShowComplete) {
  if (PlayerIdText) PlayerIdText->SetText(GetPlayerId());
  if (VersionText) VersionText->SetText(GetVersion());
  Canvas->SetActive(true);
  if (onShowComplete) onShowComplete();
}

}
