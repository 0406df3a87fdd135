#include "mirel/widgets/controls/LevelBarVfx.h"

#include "pelto/ui/ProgressBar.h"
#include "platform/motion/Animate.h"

namespace Mirel {

void LevelBarVfx::SetXp(float fraction) { Find<ProgressBar>()->SetValue(fraction); }

void LevelBarVfx::GainXp(float start, float end, Action onComplete, Action onStart) {
  if (skipped_) return;
  auto step = Animate(*this).Between(start, end, 1, [this](float now) { SetXp(now); });
  if (onStart) step.OnStart(std::move(onStart));
  if (onComplete) step.OnComplete(std::move(onComplete));
  if (building_)
    building_->Append(step);
  else
    playing_ = step;
}

void LevelBarVfx::Setup(Action onComplete) {
  building_.emplace(*this);
  building_->Pause();
  if (onComplete) building_->OnComplete(std::move(onComplete));
}

void LevelBarVfx::Play() {
  if (skipped_ || !building_) return;
  playing_ = *std::exchange(building_, std::nullopt);
  playing_.Play();
}

void LevelBarVfx::Skip() {
  skipped_ = true;
  playing_.Kill();
}

}
