#pragma once
#include "platform/time/TimeSpan.h"

namespace Platform {

// Measures real time. If it is stopped and started again, it adds up the times.
class Stopwatch {
public:
  void Start() {
    if (!startedAt_) startedAt_ = Clock::now();
  }
  void Stop() {
    earlierRuns_ = Elapsed();
    startedAt_.reset();
  }
  void Reset() { *this = {}; }

  TimeSpan Elapsed() const { return startedAt_ ? earlierRuns_ + TimeSpan(Clock::now() - *startedAt_) : earlierRuns_; }

private:
  using Clock = std::chrono::steady_clock;

  TimeSpan earlierRuns_;
  std::optional<Clock::time_point> startedAt_;
};

}
