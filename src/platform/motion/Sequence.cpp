/*
 * Builds a time line by handing motions and calls to a shared SequenceState. Append and Call
 * insert at the current length, so the order of these calls decides the timing.
 */
#include "platform/motion/Sequence.h"

#include "platform/motion/SequenceState.h"

namespace Platform {

Sequence::Sequence(Object& owner) : Motion(Start(std::make_shared<SequenceState>(owner))) {}

Sequence Sequence::Append(const Motion& part) const { return Insert(End(), part); }

// Uses the latest insertion time without that part's own delay. After Wait this is the beginning
// of the pause.
Sequence Sequence::Join(const Motion& part) const {
  auto whole = Known();
  return Insert(whole ? whole->LatestStart : 0, part);
}

Sequence Sequence::Insert(double at, const Motion& motion) const {
  // A motion that is already over is ignored.
  auto part = motion.state_.lock();
  if (!part || part->Over) return *this;

  auto whole = Known();
  if (whole && !whole->Over)
    whole->Add(at, std::move(part));
  else
    part->End();  // the sequence is over, so the part will never start
  return *this;
}

Sequence Sequence::Call(std::function<void()> action) const { return Insert(End(), std::move(action)); }

Sequence Sequence::Insert(double at, std::function<void()> action) const {
  if (auto whole = Known()) whole->AddCall(at, std::move(action));
  return *this;
}

Sequence Sequence::Wait(float seconds) const {
  if (auto whole = Known()) whole->Wait(seconds);
  return *this;
}

std::shared_ptr<SequenceState> Sequence::Known() const {
  // The cast holds because the constructor creates the state as a SequenceState.
  return std::static_pointer_cast<SequenceState>(state_.lock());
}

double Sequence::End() const {
  auto whole = Known();
  return whole ? whole->Length : 0;
}

}
