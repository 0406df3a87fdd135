#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"

namespace Mirel {

// Shows how many frames a second pass, smoothed over about ten of them. There is one at a time: a second one goes at
// once. While it is shown, the program never sleeps.
class FpsCounterController : public Component {
public:
  static constexpr float Sensitivity = 0.1f;

  static FpsCounterController& Add(Builder& ui);

  static bool IsShown() { return IsCreated() && Instance->Owner().IsActive(); }
  static bool IsCreated() { return bool(Instance); }
  static void Toggle();  // shows or hides it, if there is one

protected:
  void Created() override;
  void Started() override;
  void EachFrame() override;

private:
  static inline Ref<FpsCounterController> Instance;

  float lowPassFps_ = 0;
};

}
