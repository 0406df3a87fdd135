#pragma once
#include <functional>
#include <mutex>
#include <vector>

#include "platform/task/Task.h"

namespace Platform {

class Clock;

// Everything that waits for a later moment of the main thread.
class WaitList {
public:
  explicit WaitList(const Clock&);
  ~WaitList();

  // Runs in the next frame, in the order of posting. From any thread; never at once.
  void Post(std::function<void()>);

  void RunPosted();
  void RunFrame();  // next frames, seconds and conditions
  void RunEndOfFrame();
  void Clear();  // nobody of an earlier run is left

  bool WantFrame() const;  // the next one, however soon
  // Seconds until the earliest wait is over: 0 when something wants the next frame, negative when nothing waits.
  double UntilNext() const;

  struct Condition {
    std::function<bool()> Holds;
    Continuation Routine;
  };
  struct Moment {
    double Time;
    Continuation Routine;
    unsigned Order = 0;  // of asking, where times are the same
  };
  void AddMoment(std::vector<Moment>& to, double time, Continuation);
  std::vector<Continuation> NextFrame, EndOfFrame, Forever;
  std::vector<Condition> Conditions;
  std::vector<Moment> Scaled, Real;

private:
  const Clock& Time;
  unsigned Asked = 0;
  mutable std::mutex Guard;
  std::vector<std::function<void()>> Posted;
};

}
