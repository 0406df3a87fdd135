#pragma once
#include "pelto/animation/KinoratorBase.h"

namespace Pelto {

// Who plays what, and when, in an animation of several.
struct KinoratorSetup {
  Ref<KinoratorBase> Kinorator;
  float StartDelay = 0;
  std::optional<KinorationPreset> Preset;  // the one that is asked for, where nothing is said
};

// Leads several animators: `{.Intro = {{panel}, {coins, 0.3f}}, .Collect = {{coins}, {panel, 0.5f,
// KinorationPreset::Outro}}}`
class KinoratorSequencer : public KinoratorBase {
public:
  using Setups = PerPreset<std::vector<KinoratorSetup>>;
  explicit KinoratorSequencer(Setups setups) : KinorationSetupList(std::move(setups)) {}

  const Setups KinorationSetupList;

  float GetAnimDuration(KinorationPreset) const override;
  using KinoratorBase::SetDynamicAnimation;
  void SetDynamicAnimation(const AnimationExtraAttr& attr) override { DynamicAnimation = attr; }

  bool Plays(KinorationPreset) const override;

protected:
  void SetupAnimation(KinorationPreset, const Sequence& part, int playingAnimationId) override;
  void PropagateInitialState() override;
  void Started() override;

private:
  std::optional<AnimationExtraAttr> DynamicAnimation;  // for the next animation alone
};

}
