#include "mirel/widgets/loading/LoadingIconController.h"

#include "platform/frame/Engine.h"

namespace Mirel::Loading {

void LoadingIconController::Spin(bool active) {
  IsActive = active;
  WantFrames(active);
}

void LoadingIconController::EachFrame() {
  constexpr float DegreesPerSecond = 200;
  if (!IsActive) return WantFrames(false);
  auto& place = LoadingIcon->Place;
  place.SetRotation(place.Rotation() + DegreesPerSecond * Engine::Current().Time.Delta());
}

}
