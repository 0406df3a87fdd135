#include "pelto/animation/AnimationExtraAttr.h"

#include "pelto/design/Bag.h"
#include "platform/object/Node.h"

namespace Pelto {

AnimationTarget::AnimationTarget(Node& parent, Vec2 position)
    : Look([parent = Ref(parent), position] { return parent->Place.ToWorld() * position; }) {}

AnimationTarget::AnimationTarget(Node& object) : Look([object = Ref(object)] { return object->Place.Position(); }) {}

AnimationTarget::AnimationTarget(const BagItem& item)
    : Look([id = item.Id] {
        auto& first = Bag::First(id);
        return first.TargetTransform ? first.TargetTransform->Place.Position() : first.Place().Position();
      }) {}

}
