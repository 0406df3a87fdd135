#pragma once
#include "pelto/animation/KinoratorBase.h"

namespace Pelto {

// Plays the same on many, one a little after the other: the tiles of a board, the locks of a door.
class KinoratorHolder : public KinoratorBase {
public:
  explicit KinoratorHolder(float offsetDelay = 0) : OffsetDelay(offsetDelay) {}

  float OffsetDelay;
  // Those directly below this node, in their order, unless others are named. Who is gone or isn't shown takes no turn.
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
