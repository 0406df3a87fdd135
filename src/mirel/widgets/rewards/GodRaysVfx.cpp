/*
 * Turns two wheels of rays in opposite directions at different speeds; Started begins both loops,
 * and Disabled stops them.
 */
#include "mirel/widgets/rewards/GodRaysVfx.h"

#include "pelto/design/DsImage.h"
#include "platform/motion/Animate.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel {

GodRaysVfx& GodRaysVfx::Add(Builder& ui, float size, std::string_view color) {
  auto wheels = ui.Pinned("Rays", {}, {size, size});
  wheels.Add<CanvasGroup>().SetAlpha(0.55f);
  auto& rays = wheels.Add<GodRaysVfx>();
  rays.reverse_ = wheels.Filling("Reverse", size / 10).Add<DsImage>("rays");
  rays.reverse_->Place().SetRotation(15);
  rays.front_ = wheels.Filling("Front").Add<DsImage>("rays");
  rays.SetColor(color);
  return rays;
}

void GodRaysVfx::SetColor(std::string_view color) {
  front_->SetColor(color);
  reverse_->SetColor(color);
}

void GodRaysVfx::Started() {
  frontTween_ = Animate(front_).Rotation(360, 25).With(Ease::Linear).Loop();
  // The target is one full turn from the starting angle, from 15 to -345, so each repetition
  // begins where the last one ended, without a jump.
  reverseTween_ = Animate(reverse_).Rotation(reverse_->Place().Rotation() - 360, 30).With(Ease::Linear).Loop();
}

void GodRaysVfx::Disabled() {
  // Looping animations don't end by themselves, so both handles are kept to stop them here.
  frontTween_.Kill();
  reverseTween_.Kill();
}

}
