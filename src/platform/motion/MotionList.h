#pragma once
#include <memory>
#include <vector>

namespace Platform {

class Clock;
class MotionState;
class Node;

// All running motions. If several of them move the same thing, the one added last wins.
class MotionList {
public:
  MotionList();
  ~MotionList();

  void Add(std::shared_ptr<MotionState>);

  void Advance(const Clock&);
  // To be called before the memory of destroyed objects goes.
  void EndOrphans();

  int Count() const;
  // Something wants the next frame.
  bool Busy(const Clock&) const;

  // They stay where they are, as with Motion::Kill.
  void KillAll();
  // Completes the motions there, so that everything is in its final place. Endless and paused ones stay as they are.
  void FinishBelow(const Node&);

private:
  void ForgetEnded();

  std::vector<std::shared_ptr<MotionState>> running_;
  bool advancing_ = false;
};

}
