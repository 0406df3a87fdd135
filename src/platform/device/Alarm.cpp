#include "platform/device/Alarm.h"

#include <condition_variable>

#include "platform/frame/Engine.h"
#include "platform/time/WallClock.h"

namespace Platform {

namespace {

// The alarm reads the clock at least this often, because someone may set the clock or the machine may sleep.
constexpr double LongestSleepSeconds = 30;

// Returns false if it was stopped before that time.
bool SleepUntil(DateTime utc, std::stop_token stop) {
  std::mutex mutex;
  std::condition_variable_any stopped;
  std::unique_lock lock(mutex);
  while (!stop.stop_requested()) {
    double seconds = (utc - WallClock::UtcNow()).TotalSeconds();
    if (seconds <= 0) return true;
    auto sleep = std::chrono::duration<double>(std::min(seconds, LongestSleepSeconds));
    stopped.wait_for(lock, stop, sleep, [] { return false; });
  }
  return false;
}

}

Alarm::Alarm(DateTime utc, std::function<void()> ring)
    : thread_([utc, ring = std::move(ring), &waits = Engine::Current().Waits](std::stop_token stop) {
        if (SleepUntil(utc, stop)) waits.Post(ring);
      }) {}

}
