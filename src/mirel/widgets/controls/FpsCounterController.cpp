/*
 * Shows a smoothed frame rate in a text, with one shared instance that Toggle shows or hides.
 */
#include "mirel/widgets/controls/FpsCounterController.h"

#include "pelto/ui/TextController.h"
#include "platform/frame/Engine.h"

namespace Mirel {

// The floor avoids a division by zero and caps the result at about 10000.
static float CurrentFps() { return 1 / std::max(Engine::Current().Time.RealDelta(), 0.0001f); }

FpsCounterController& FpsCounterController::Add(Builder& ui) {
  return ui.Text("small", "").Owner().Add<FpsCounterController>();
}

void FpsCounterController::Toggle() {
  if (Instance) Instance->Owner().SetActive(!Instance->Owner().IsSetActive());
}

void FpsCounterController::Created() {
  // A second counter removes its own node and leaves the first in charge.
  if (Instance) return Owner().Destroy();
  Instance = *this;
}

// Starts from a real reading, so the average needn't climb from 0.
void FpsCounterController::Started() { lowPassFps_ = CurrentFps(); }

void FpsCounterController::EachFrame() {
  // Each frame moves a tenth of the way: from 60, a frame at 30 gives 57.
  lowPassFps_ = std::lerp(lowPassFps_, CurrentFps(), Sensitivity);
  Find<TextController>()->SetText(fmt::format("FPS:\n{:.2f}", lowPassFps_));
}

}
