/*
 * Runs the life of one flying item: it appears, flies to its target and disappears, or bursts
 * without arriving. Fly plays the steps in order and hands over to Leave, which ends the item and
 * calls OnComplete. A cancel starts Leave as well, so both paths share `leaving_`, which lets only
 * the first of them end the item.
 */
#include "pelto/effects/GlintraUfo.h"

#include "pelto/animation/Kinorations.h"
#include "pelto/design/DsImage.h"
#include "platform/frame/Wait.h"
#include "platform/scene/TrailRenderer.h"

namespace Pelto {

void GlintraUfo::Setup(const std::vector<GlintraCustomizeProperties>& looks) {
  for (auto* part : Owner().FindAllBelow<GlintraCustomizeBase>()) {
    // Looks are applied in their order, so a later one of the same name goes over an earlier one.
    // A part without a look is still set up.
    for (auto& look : looks)
      if (look.Name == part->Name) part->CustomizeProperties(look);
    part->SetupOnInstance();
  }
}

void GlintraUfo::PlayCancelAnim() {
  if (!leaving_) Run(Leave(KinorationPreset::Collect));
}

Task<> GlintraUfo::Fly(UfoFlight way) {
  auto& moves = *Find<KinoratorBase>();
  moves.SetDynamicAnimation(way.StartingPos);
  auto intro =
      moves.PlayAnimation(way.CenterOut ? KinorationPreset::IntroPositive : KinorationPreset::Intro, way.StartDelay);
  co_await NextFrame();  // so that the caller can still subscribe to the signals
  // After a cancel, Leave is already running. Going on here would start it a second time.
  if (!co_await intro || leaving_) co_return;
  // Leave sets `leaving_` before the delay passes, so a cancel during GotoDelay changes nothing.
  if (way.Pops) co_return co_await Leave(KinorationPreset::Collect, way.GotoDelay);

  moves.SetDynamicAnimation(way.TargetPos);
  if (!co_await moves.PlayAnimation(KinorationPreset::GoToTarget, way.GotoDelay) || leaving_) co_return;
  OnTargetReached.Emit();
  co_await Leave(KinorationPreset::Outro);
}

Task<> GlintraUfo::Leave(KinorationPreset last, float delay) {
  leaving_ = true;
  auto gone = Find<KinoratorBase>()->PlayAnimation(last, delay);
  co_await Seconds(DelayBeforeKill);
  // The item goes only when both the delay and the animation are over, whichever takes longer.
  co_await gone.OrInterrupted();
  // OnComplete must be set by now, because calling an empty std::function throws.
  if (!Gone()) OnComplete();
}

// The lambda looks up the colour and builds the parts for each item, not when UfoOf is called.
Template<GlintraUfo> UfoOf(std::string icon, std::string color) {
  return [=](Builder& ui) -> GlintraUfo& {
    auto ufo = ui.Pinned("Ufo", {}, {34, 34});
    ufo.Animated({.Intro = PopIn(),
                  .IntroPositive = {{PopIn(), {.SpDuration = 0}}, FlyToTarget(0.35f)},
                  .Outro = PopOut(0.12f),
                  .GoToTarget = FlyToTarget(),
                  .Collect = Vanish()});

    auto& trail = ufo.Add<TrailRenderer>();
    Color paint = DsColorComponent(color).GetColor();
    trail.Band.Paint = {paint.Faded(0.5f), paint.WithAlpha(0)};
    trail.Band.Width = 16;
    trail.Band.Lifetime = 0.25f;
    ufo.Add<GlintraCustomizeTrail>();

    auto picture = ufo.Filling("Icon");
    picture.Add<DsImage>(icon);
    picture.Add<GlintraCustomizeImage>();
    return ufo.Add<GlintraUfo>();
  };
}

}
