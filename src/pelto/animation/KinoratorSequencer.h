#pragma once
#include "pelto/animation/KinoratorBase.h"

namespace Pelto {

struct KinoratorSetup {
  Ref<KinoratorBase> Kinorator;
  float StartDelay = 0;
  std::optional<KinorationPreset> Preset;  // if empty, the preset that the sequencer plays
};

// Plays several animators with delays:
// `{.Intro = {{panel}, {coins, 0.3f}}, .Collect = {{coins}, {panel, 0.5f, KinorationPreset::Outro}}}`
class KinoratorSequencer : public KinoratorBase {
public:
  using Setups = PerPreset<std::vector<KinoratorSetup>>;
  explicit KinoratorSequencer(Setups setups) : KinorationSetupList(std::move(setups)) {}

  const Setups KinorationSetupList;

  float GetAnimDuration(KinorationPreset) const override;
  using KinoratorBase::SetDynamicAnimation;
  void SetDynamicAnimation(const AnimationExtraAttr& attr) override { dynamicAnimation_.Merge(attr); }

  bool Plays(KinorationPreset) const override;

protected:
  void SetupAnimation(KinorationPreset, const Sequence& part, int playingAnimationId) override;
  void PropagateInitialState() override;
  void Started() override;

private:
  AnimationExtraAttr dynamicAnimation_;  // only for the next animation
};

}
