#pragma once
#include "pelto/animation/DrivenValue.h"
#include "pelto/animation/KinorationBase.h"
#include "pelto/animation/KinoratorBase.h"

namespace Pelto {

// Animates its own node and the descendants that its animations name.
class Kinorator : public KinoratorBase {
public:
  explicit Kinorator(PerPreset<KinorationPresetSetup> setups) : KinorationPresetSetupList(std::move(setups)) {}

  float GetAnimDuration(KinorationPreset) const override;
  using KinoratorBase::SetDynamicAnimation;
  void SetDynamicAnimation(const AnimationExtraAttr& attr) override { DynamicAnimationExtraAttr.Merge(attr); }

  bool Plays(KinorationPreset) const override;

  const PerPreset<KinorationPresetSetup> KinorationPresetSetupList;
  bool UseFirstChildAsMain = false;  // if true, steps for FirstChild move the animator's own node
  AnimationExtraAttr DynamicAnimationExtraAttr;
  DrivenValues Driven;  // the properties that this animator has moved so far

protected:
  void SetupAnimation(KinorationPreset, const Sequence& part, int playingAnimationId) override;
  void SetupInitialState(KinorationPreset) override;

private:
  std::vector<Motion> parts_;  // the parts of the running animation
  int playingAnimationId_ = -1;
};

}
