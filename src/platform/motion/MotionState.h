#pragma once
#include <functional>
#include <limits>
#include <vector>

#include "platform/motion/Curve.h"
#include "platform/motion/Ease.h"
#include "platform/object/Ref.h"
#include "platform/task/Task.h"

namespace Platform {

// What the handles of one motion share. It belongs to the list of running motions, or to the sequence it is a part of.
// Everything that is called from here may end, finish or restart any motion, this one included.
class MotionState {
public:
  using Action = std::function<void()>;
  static constexpr double Endless = std::numeric_limits<double>::infinity();

  MotionState(Ref<Object> owner, double length, Ease);
  virtual ~MotionState() = default;

  // Set through the handles
  Ref<Object> Owner;
  double Length;  // of one pass
  double Delay = 0;
  int Times = 1;  // below 0: endless
  bool BackAndForth = false, RealTime = false, Paused = false;
  Ease Shape;
  std::shared_ptr<const Curve> OwnShape;  // in place of the named one
  Action WhenStarted, WhenUpdated, WhenCompleted, WhenEnded;
  std::vector<Continuation> Waiting;

  MotionState* Whole = nullptr;  // the sequence it is a part of
  bool Over = false;
  bool Seen = false;  // its time starts with the first frame that sees it

  double Span() const;  // of all passes; what has no length is played once
  bool NotBegun() const { return phase_ == Phase::Before; }
  bool AtEnd() const { return phase_ == Phase::After; }

  // One frame of a motion that runs by itself.
  void Advance(double seconds);
  // Goes to a moment between its start and its end, or before its start. With `quiet`, because time runs backwards or a
  // part is played again, it calls WhenUpdated alone.
  void Reach(double time, bool quiet);

  void Complete();
  void Restart();
  void End();

  // Ends what moves something that is gone, while the memory is still there.
  virtual void EndOrphans();
  // Finds out how long it is from what it consists of.
  virtual void Measure() {}
  // Makes it end as soon as it can at the same place.
  virtual void StopRepeating();

protected:
  virtual void Prepare() = 0;  // when its turn comes for the first time
  virtual void Show(int pass, double position, bool quiet) = 0;
  virtual void Rewind() = 0;
  virtual void EndParts() {}

  bool Backwards(int pass) const { return BackAndForth && pass % 2; }
  float Done(double position) const;  // how much of the change, at a place in the current pass

  int Pass = 0;

private:
  enum class Phase { Before, During, After };

  void GoTo(double time, bool quiet);
  void GoBeforeStart();
  bool Try(auto&& step);
  void Tell(Action&);
  void ResumeWaiting();

  Phase phase_ = Phase::Before;
  double elapsed_ = 0;
  bool prepared_ = false, completing_ = false;
};

}
