#pragma once
#include "platform/motion/Motion.h"

namespace Platform {

class Object;
class SequenceState;

// Motions and calls on one time line: `Sequence(*this).Append(Animate(card).Scale(0, 0.1f)).Call([this] { Flip(); })`
//
// It belongs to its owner, and its calls may rely on that. It is as long as the last of its parts. A part reads its
// start values when its turn comes; of several that move one thing, the one added last wins.
class Sequence : public Motion {
public:
  explicit Sequence(Object& owner);

  Sequence Append(const Motion&) const;  // after everything there is so far
  Sequence Join(const Motion&) const;    // together with the part added last
  Sequence Insert(double at, const Motion&) const;

  Sequence Call(std::function<void()>) const;  // after everything there is so far
  Sequence Insert(double at, std::function<void()>) const;
  Sequence Wait(float seconds) const;

private:
  std::shared_ptr<SequenceState> Known() const;
  double End() const;
};

}
