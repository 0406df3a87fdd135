/*
 * Spreads one preset over several animators by joining each to a common sequence, a fixed offset
 * apart. Members are looked up anew for each call, so nodes that were added, removed or switched
 * off count from the next call on.
 */
#include "pelto/animation/KinoratorHolder.h"

namespace Pelto {

std::vector<Ref<KinoratorBase>> KinoratorHolder::Members() const {
  std::vector<Ref<KinoratorBase>> members;
  if (KinoratorList.empty())
    for (auto& child : Owner().Children()) members.emplace_back(child->Find<KinoratorBase>());
  else
    members = KinoratorList;
  // Also drops the empty entries of children that have no animator.
  std::erase_if(members, [](auto& member) { return !member || !member->Owner().IsActive(); });
  return members;
}

float KinoratorHolder::GetAnimDuration(KinorationPreset preset) const {
  float longest = 0, delay = 0;
  for (auto& member : Members()) {
    // Three members of 0.3 seconds with an offset of 0.1 end at 0.3, 0.4 and 0.5, so the result is
    // 0.5.
    longest = std::max(longest, delay + member->GetAnimDuration(preset));
    delay += OffsetDelay;
  }
  return longest;
}

bool KinoratorHolder::Plays(KinorationPreset preset) const {
  // True also when there are no members.
  return std::ranges::all_of(Members(), [&](auto& member) { return member->Plays(preset); });
}

void KinoratorHolder::SetDynamicAnimation(const AnimationExtraAttr& attr) {
  for (auto& member : Members()) member->SetDynamicAnimation(attr);
}

void KinoratorHolder::SetupAnimation(KinorationPreset preset, const Sequence& part, int playingAnimationId) {
  float delay = 0;
  for (auto& member : Members()) {
    Sequence own(*member);
    member->Join(preset, own, playingAnimationId);
    part.Insert(delay, own);
    delay += OffsetDelay;
  }
}

void KinoratorHolder::PropagateInitialState() {
  // Goes through the list itself, not Members, so inactive members get their initial state too.
  for (auto& member : KinoratorList)
    if (member) SetInitialStateOf(*member, InitialStateKinorationPreset);
}

}
