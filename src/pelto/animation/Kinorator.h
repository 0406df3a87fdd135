/*
 * Declares the animator that plays its own steps on a node. The table of steps is fixed at
 * construction, while DynamicAnimationExtraAttr and Driven change between and during animations
 * and are shared by all steps.
 */
#pragma once
#include "pelto/animation/DrivenValue.h"
#include "pelto/animation/KinorationBase.h"
#include "pelto/animation/KinoratorBase.h"

namespace Pelto {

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
  DrivenValues Driven;

protected:
  void SetupAnimation(KinorationPreset, const Sequence& part, int playingAnimationId) override;
  void SetupInitialState(KinorationPreset) override;

private:
  // Kept because a part may belong to a group's sequence, which this animator's own Kill doesn't
  // reach.
  std::vector<Motion> parts_;
  // Ids start at 1, so -1 matches no animation.
  int playingAnimationId_ = -1;
};

}
