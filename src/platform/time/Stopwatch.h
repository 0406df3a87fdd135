#pragma once
#include "platform/time/TimeSpan.h"

namespace Platform {

// Measures real time. Stopped and started again, it adds up.
class Stopwatch {
public:
  void Start() {
    if (!Since) Since = Clock::now();
  }
  void Stop() { Before = Elapsed(), Since.reset(); }
  void Reset() { *this = {}; }

  TimeSpan Elapsed() const { return Since ? Before + TimeSpan(Clock::now() - *Since) : Before; }

private:
  using Clock = std::chrono::steady_clock;

  TimeSpan Before;
  std::optional<Clock::time_point> Since;
};

}
