#pragma once
#include <functional>
#include <optional>

#include "mirel/services/Mirel.h"
#include "platform/motion/Sequence.h"
#include "platform/object/Component.h"

namespace Mirel {

// Fills the progress bar on its node in steps of a second each. All values are fractions from 0 to 1.
class LevelBarVfx : public Component {
public:
  using Action = std::function<void()>;

  void SetXp(float);  // without an animation
  // Starts the step at once. Only the steps between Setup and Play wait for Play, and then follow one another.
  void GainXp(float start, float end, Action onComplete = {}, Action onStart = {});
  void Setup(Action onComplete);
  void Play();
  void Skip();  // stops the bar where it is; later steps have no effect

private:
  std::optional<Sequence> building_;
  Motion playing_;
  bool skipped_ = false;
};

}
