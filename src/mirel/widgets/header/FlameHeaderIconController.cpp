/*
 * Shows the flame and its number of days in the header and opens the status dialog on a click.
 * Init stores the screen, from which the other methods get their services, so it must come before
 * Refresh.
 */
#include "mirel/widgets/header/FlameHeaderIconController.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/flame/FlameService.h"
#include "mirel/widgets/flame/FlameIconVfx.h"
#include "mirel/widgets/flame/FlameStatusModal.h"
#include "mirel/widgets/scene/IGenericSceneManager.h"
#include "pelto/design/DsImage.h"
#include "pelto/ui/TextController.h"

namespace Mirel {

void FlameHeaderIconController::Init(IGenericSceneManager& screen) {
  screen_ = &screen;
  Button->SetClick([this] { OpenStatus(); });
  Refresh();
}

void FlameHeaderIconController::Refresh() {
  auto& flames = screen_->GetService<Flame::FlameService>();
  Owner().SetActive(flames.IsEnabled());
  // Without a flame state the icon and number keep what they showed before.
  if (auto flame = flames.GetFlameState()) UpdateFlame(*flame);
}

void FlameHeaderIconController::UpdateFlame(const Flame::FlameData& flame) {
  DaysBurning->SetText(std::to_string(flame.Streak));
  Icon->SetSprite(DsImageComponent(Flame::IconOf(flame.CurrentState)));
}

void FlameHeaderIconController::OpenStatus() {
  // The state is read again at the click, so the dialog and the analytics event get current data
  // rather than what was last drawn.
  auto flame = screen_->GetService<Flame::FlameService>().GetFlameState().value();
  screen_->GetService<Analytics::MirelAnalyticsService>().streak_home_click(flame.Streak);
  screen_->LegacyPushOverlay(Dialogs::FlamesStatus(flame));
}

}
