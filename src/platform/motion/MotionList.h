#pragma once
#include <memory>
#include <vector>

namespace Platform {

class Clock;
class MotionState;
class Node;

// All running motions. If several of them move the same thing, the one that was added last wins.
class MotionList {
public:
  MotionList();
  ~MotionList();

  void Add(std::shared_ptr<MotionState>);

  void Advance(const Clock&);
  // Ends the motions of destroyed objects. Must be called before the memory of these objects is freed.
  void EndOrphans();

  int Count() const;
  bool Busy(const Clock&) const;

  void KillAll();
  // Completes the motions of the node and everything below it. Endless and paused motions go on.
  void FinishBelow(const Node&);

private:
  void ForgetEnded();

  std::vector<std::shared_ptr<MotionState>> running_;
  bool advancing_ = false;
};

}
