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

// A world position to move to. The position of a node or bag item is read when the move begins.
class AnimationTarget {
public:
  AnimationTarget() = default;
  AnimationTarget(Vec2 position) : position_([position] { return position; }) {}
  AnimationTarget(Node& parent, Vec2 position);  // in the parent's space
  AnimationTarget(Node&);
  AnimationTarget(const BagItem&);  // the first item with its id

  explicit operator bool() const { return bool(position_); }
  Vec2 Position() const { return position_(); }

private:
  std::function<Vec2()> position_;
};

struct AnimationExtraAttr {
  AnimationTarget From, To;
  std::function<void()> OnEachTargetReached;

  float FromValue = 0, ToValue = 0;
  std::function<void(int)> UpdatedIntValue;
  std::function<void(float)> UpdatedFloatValue;

  // `From` and `To` are a move, and the values are a count. Each is replaced only if `newer` has one.
  void Merge(const AnimationExtraAttr& newer);
};

}
