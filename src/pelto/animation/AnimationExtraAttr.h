#pragma once
#include <functional>

#include "pelto/Pelto.h"
#include "platform/geometry/Geometry.h"
#include "platform/object/Ref.h"

namespace Platform {
class Node;
}

namespace Pelto {

class BagItem;

// Somewhere in the world to go to. Where a thing is, is looked up when the way begins.
class AnimationTarget {
public:
  AnimationTarget() = default;
  AnimationTarget(Vec2 position) : Look([position] { return position; }) {}
  AnimationTarget(Node& parent, Vec2 position);  // in there
  AnimationTarget(Node&);
  AnimationTarget(const BagItem&);  // the first of its kind

  explicit operator bool() const { return bool(Look); }
  Vec2 Position() const { return Look(); }

private:
  std::function<Vec2()> Look;
};

// What is known only when an animation is played.
struct AnimationExtraAttr {
  AnimationTarget From, To;
  std::function<void()> OnEachTargetReached;

  float FromValue = 0, ToValue = 0;
  std::function<void(int)> UpdatedIntValue;
  std::function<void(float)> UpdatedFloatValue;
};

}
