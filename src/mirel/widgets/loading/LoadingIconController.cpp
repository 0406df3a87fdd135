/*
 * Turns an icon while it is active, scaled by the frame time, so that half a second adds 100
 * degrees at any frame rate.
 */
#include "mirel/widgets/loading/LoadingIconController.h"

#include "platform/frame/Engine.h"

namespace Mirel::Loading {

void LoadingIconController::Spin(bool active) {
  isActive_ = active;
  WantFrames(active);
}

void LoadingIconController::EachFrame() {
  constexpr float DegreesPerSecond = 200;
  if (!isActive_) return WantFrames(false);
  auto& place = loadingIcon_->Place;
  place.SetRotation(place.Rotation() + DegreesPerSecond * Engine::Current().Time.Delta());
}

}
