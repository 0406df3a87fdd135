/*
 * Shows a copy of the flame's data with buttons to close and to share. Init stores the copy, which
 * DidShow later passes to the view and the share button reads when pressed.
 */
#include "mirel/widgets/flame/FlameStatusModal.h"

#include "mirel/widgets/flame/FlameStatusView.h"
#include "mirel/widgets/flame/ShareFlame.h"

namespace Mirel::Flame {

void FlameStatusModalController::Init(const FlameData& flame) {
  flame_ = flame;
  Parts.CloseButton->SetClick([this] { Close(); });
  Parts.ShareButton->SetClick(
      [this] { ShareFlame(&*Scene, flame_.Streak, Analytics::ShareOrigin::FlameStreak).Detach(); });
}

void FlameStatusModalController::DidShow() { Parts.View->UpdateValues(flame_); }

}

namespace Mirel::Dialogs {

LegacyModalSceneData FlamesStatus(const Flame::FlameData& flame) {
  return {"FlameStatusModal", Flame::FlameStatusModalTemplate, [flame](auto& dialog) { dialog.Init(flame); }};
}

}
