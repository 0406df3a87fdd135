/*
 * Wraps each kind of target in a function that works out its position on demand, and lays newer
 * animation settings over older ones.
 */
#include "pelto/animation/AnimationExtraAttr.h"

#include "pelto/design/Bag.h"
#include "platform/object/Node.h"

namespace Pelto {

AnimationTarget::AnimationTarget(Node& parent, Vec2 position)
    : position_([parent = Ref(parent), position] { return parent->Place.ToWorld() * position; }) {}

AnimationTarget::AnimationTarget(Node& object)
    : position_([object = Ref(object)] { return object->Place.Position(); }) {}

AnimationTarget::AnimationTarget(const BagItem& item)
    : position_([id = item.Id] {
        auto& first = Bag::First(id);
        return first.TargetTransform ? first.TargetTransform->Place.Position() : first.Place().Position();
      }) {}

void AnimationExtraAttr::Merge(const AnimationExtraAttr& newer) {
  // A new `To` brings its whole move along, so an empty `From` or callback in `newer` clears the
  // old one. A `From` without a `To` is ignored.
  if (newer.To) {
    From = newer.From;
    To = newer.To;
    OnEachTargetReached = newer.OnEachTargetReached;
  }
  if (!newer.UpdatedIntValue && !newer.UpdatedFloatValue) return;
  FromValue = newer.FromValue;
  ToValue = newer.ToValue;
  if (newer.UpdatedIntValue) UpdatedIntValue = newer.UpdatedIntValue;
  if (newer.UpdatedFloatValue) UpdatedFloatValue = newer.UpdatedFloatValue;
}

}
