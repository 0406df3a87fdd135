#pragma once
#include "pelto/animation/DrivenValue.h"
#include "pelto/animation/KinorationBase.h"
#include "pelto/animation/KinoratorBase.h"

namespace Pelto {

// Animates its own node, and those below it that its animations name.
class Kinorator : public KinoratorBase {
public:
  explicit Kinorator(PerPreset<KinorationPresetSetup> setups) : KinorationPresetSetupList(std::move(setups)) {}

  float GetAnimDuration(KinorationPreset) const override;
  using KinoratorBase::SetDynamicAnimation;
  void SetDynamicAnimation(const AnimationExtraAttr& attr) override { DynamicAnimationExtraAttr = attr; }

  bool Plays(KinorationPreset) const override;

  const PerPreset<KinorationPresetSetup> KinorationPresetSetupList;
  bool UseFirstChildAsMain = false;  // animations that are meant for its first child move all of it
  AnimationExtraAttr DynamicAnimationExtraAttr;
  DrivenValues Driven;  // all that its animations have moved so far

protected:
  void SetupAnimation(KinorationPreset, const Sequence& part, int playingAnimationId) override;
  void SetupInitialState(KinorationPreset) override;

private:
  std::vector<Motion> Parts;  // of the present animation
  int PlayingAnimationId = -1;
};

}
