#pragma once
#include <functional>
#include <limits>
#include <vector>

#include "platform/motion/Curve.h"
#include "platform/motion/Ease.h"
#include "platform/object/Ref.h"
#include "platform/task/Task.h"

namespace Platform {

// All handles of a motion share its state. Every function called from here may end, complete or restart any motion.
class MotionState {
public:
  using Action = std::function<void()>;
  static constexpr double Endless = std::numeric_limits<double>::infinity();

  MotionState(Ref<Object> owner, double length, Ease);
  virtual ~MotionState() = default;

  Ref<Object> Owner;
  double Length;  // seconds for one pass
  double Delay = 0;
  int Times = 1;  // a negative number is endless
  bool BackAndForth = false, RealTime = false, Paused = false;
  Ease Shape;
  std::shared_ptr<const Curve> OwnShape;  // replaces Shape if it is set
  Action WhenStarted, WhenUpdated, WhenCompleted, WhenEnded;
  std::vector<Continuation> Waiting;

  MotionState* Whole = nullptr;  // the sequence that this motion is a part of
  bool Over = false;
  bool Seen = false;  // the motion's time starts with the first frame that advances it

  double Span() const;  // seconds for all passes; a motion without a length is played once
  bool NotBegun() const { return phase_ == Phase::Before; }
  bool AtEnd() const { return phase_ == Phase::After; }

  void Advance(double seconds);
  // `quiet` is true when time runs backwards or a part is played again. Then only WhenUpdated is called.
  void Reach(double time, bool quiet);

  void Complete();
  void Restart();
  void End();

  // Ends motions whose object was destroyed, while the object's memory still exists.
  virtual void EndOrphans();
  virtual void Measure() {}
  // Drops all repetitions that the motion can skip and still end at the same place.
  virtual void StopRepeating();

protected:
  virtual void Prepare() = 0;  // called when the motion starts for the first time
  virtual void Show(int pass, double position, bool quiet) = 0;
  virtual void Rewind() = 0;
  virtual void EndParts() {}

  bool Backwards(int pass) const { return BackAndForth && pass % 2; }
  float Done(double position) const;  // how much of the change is done at a position in the current pass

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
