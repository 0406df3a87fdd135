/*
 * Carries a callback out as the dialog's result, so that a dialog below can run it when that
 * result arrives.
 */
#include "mirel/widgets/dialogs/BaseLegacyModal.h"

namespace Mirel::Dialogs {

void BaseLegacyModal::CloseThen(Action callback) { Scene->CloseScene(LegacyModalSceneDataResult(std::move(callback))); }

void BaseLegacyModal::OnOverlayExit(Shared<ISceneDataResult> result) {
  auto answer = std::dynamic_pointer_cast<LegacyModalSceneDataResult>(result);
  if (answer && answer->CloseModalCallback) answer->CloseModalCallback();
}

}
