#include "mirel/widgets/header/FlameHeaderIconController.h"

#include "mirel/services/flame/FlameService.h"
#include "mirel/widgets/scene/IGenericSceneManager.h"
#include "pelto/design/DsImage.h"
#include "pelto/ui/TextController.h"

namespace Mirel {

namespace {

const char* IconOf(Wire::FlameState state) {
  switch (state) {
    case Wire::FlameState::Fraca: return "flame-weak";
    case Wire::FlameState::Media: return "flame";
    case Wire::FlameState::Forte: return "flame-strong";
    default: return "flame-out";
  }
}

}

void FlameHeaderIconController::Init(IGenericSceneManager& screen) {
  screen_ = &screen;
  Button->SetClick([this] { OpenStatus(); });
  Refresh();
}

void FlameHeaderIconController::Refresh() {
  auto& flames = screen_->GetService<Flame::FlameService>();
  Owner().SetActive(flames.IsEnabled());
  if (auto flame = flames.GetFlameState()) UpdateFlame(*flame);
}

void FlameHeaderIconController::UpdateFlame(const Flame::FlameData& flame) {
  DaysBurning->SetText(std::to_string(flame.Streak));
  Icon->SetSprite(DsImageComponent(IconOf(flame.CurrentState)));
}

void FlameHeaderIconController::OpenStatus() {}

}
