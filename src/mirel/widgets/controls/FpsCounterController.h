#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"

namespace Mirel {

// Only one counter can exist. The program never sleeps while it is shown.
class FpsCounterController : public Component {
public:
  static constexpr float Sensitivity = 0.1f;

  static FpsCounterController& Add(Builder& ui);

  static bool IsShown() { return IsCreated() && Instance->Owner().IsActive(); }
  static bool IsCreated() { return bool(Instance); }
  static void Toggle();

protected:
  void Created() override;
  void Started() override;
  void EachFrame() override;

private:
  static inline Ref<FpsCounterController> Instance;

  float lowPassFps_ = 0;
};

}
