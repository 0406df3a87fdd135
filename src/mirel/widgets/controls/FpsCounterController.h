#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"

namespace Mirel {

// Shows the number of frames per second, averaged over about ten frames. Only one counter can exist: a second one
// removes itself. The program never sleeps while the counter is shown.
class FpsCounterController : public Component {
public:
  static constexpr float Sensitivity = 0.1f;

  static FpsCounterController& Add(Builder& ui);

  static bool IsShown() { return IsCreated() && Instance->Owner().IsActive(); }
  static bool IsCreated() { return bool(Instance); }
  static void Toggle();  // shows or hides the counter, if there is one

protected:
  void Created() override;
  void Started() override;
  void EachFrame() override;

private:
  static inline Ref<FpsCounterController> Instance;

  float lowPassFps_ = 0;
};

}
