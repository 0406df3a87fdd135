#pragma once
#include "platform/motion/Motion.h"

namespace Platform {

class Object;
class SequenceState;

// Motions and calls on one time line: `Sequence(*this).Append(Animate(card).Scale(0, 0.1f)).Call([this] { Flip(); })`
// The sequence ends with its owner, so its calls may use the owner. A part reads its start values when it starts.
class Sequence : public Motion {
public:
  explicit Sequence(Object& owner);

  Sequence Append(const Motion&) const;  // starts when all parts so far have ended
  Sequence Join(const Motion&) const;    // starts together with the part that was added last
  Sequence Insert(double at, const Motion&) const;

  Sequence Call(std::function<void()>) const;  // calls the function when all parts so far have ended
  Sequence Insert(double at, std::function<void()>) const;
  Sequence Wait(float seconds) const;

private:
  std::shared_ptr<SequenceState> Known() const;
  double End() const;
};

}
