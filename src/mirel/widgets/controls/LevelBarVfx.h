#pragma once
#include <functional>
#include <optional>

#include "mirel/services/Mirel.h"
#include "platform/motion/Sequence.h"
#include "platform/object/Component.h"

namespace Mirel {

// Fills the progress bar on its node, in steps of a second each. All values are fractions from 0 to 1.
//
//   scene.Bar = card.Progress("xp", 0, {.Height = 14}).Owner().Add<LevelBarVfx>();
class LevelBarVfx : public Component {
public:
  using Action = std::function<void()>;

  void SetXp(float);  // at once
  // A step plays at once, except between Setup and Play: those play one after the other.
  void GainXp(float start, float end, Action onComplete = {}, Action onStart = {});
  void Setup(Action onComplete);
  void Play();
  void Skip();  // for good: the steps that were played stop where they are, and no later one begins

private:
  std::optional<Sequence> building_;
  Motion playing_;
  bool skipped_ = false;
};

}
