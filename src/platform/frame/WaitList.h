#pragma once
#include <functional>
#include <mutex>
#include <vector>

#include "platform/task/Task.h"

namespace Platform {

class Clock;

class WaitList {
public:
  explicit WaitList(const Clock&);
  ~WaitList();

  // Runs the action in the next frame, never at once. Actions run in the order of posting. Any thread may call this.
  void Post(std::function<void()>);

  void RunPosted();
  void RunFrame();  // resumes routines that wait for a frame, a time or a condition
  void RunEndOfFrame();
  void Clear();

  bool WantFrame() const;  // true if something waits for the very next frame
  // Seconds until the earliest wait is over: 0 when something wants the next frame, negative when nothing waits.
  double UntilNext() const;

  struct Condition {
    std::function<bool()> Holds;
    Continuation Routine;
  };
  struct Moment {
    double Time;
    Continuation Routine;
    unsigned Order = 0;  // of two waits with the same time, the first one is resumed first
  };
  void AddMoment(std::vector<Moment>& to, double time, Continuation);
  std::vector<Continuation> NextFrame, EndOfFrame, Forever;
  std::vector<Condition> Conditions;
  std::vector<Moment> Scaled, Real;

private:
  const Clock& clock_;
  unsigned nextOrder_ = 0;
  mutable std::mutex postedMutex_;
  std::vector<std::function<void()>> posted_;
};

}
