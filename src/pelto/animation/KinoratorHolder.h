#pragma once
#include "pelto/animation/KinoratorBase.h"

namespace Pelto {

// Plays one preset on many animators, such as the tiles of a board. Each starts OffsetDelay later than the one before.
class KinoratorHolder : public KinoratorBase {
public:
  explicit KinoratorHolder(float offsetDelay = 0) : OffsetDelay(offsetDelay) {}

  float OffsetDelay;
  // If this is empty, the animators of the direct children are used. Destroyed and inactive members are skipped.
  std::vector<Ref<KinoratorBase>> KinoratorList;

  float GetAnimDuration(KinorationPreset) const override;
  using KinoratorBase::SetDynamicAnimation;
  void SetDynamicAnimation(const AnimationExtraAttr&) override;

  bool Plays(KinorationPreset) const override;

protected:
  void SetupAnimation(KinorationPreset, const Sequence& part, int playingAnimationId) override;
  void PropagateInitialState() override;

private:
  std::vector<Ref<KinoratorBase>> Members() const;
};

}
