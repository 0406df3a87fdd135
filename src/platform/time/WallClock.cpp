#include "platform/time/WallClock.h"

#include <atomic>

namespace Platform {

namespace {

std::atomic<bool> Stopped = false;
std::atomic<std::int64_t> TicksAhead = 0;  // added to the system's clock, or to the year 1 while the clock is stopped

}

DateTime WallClock::UtcNow() {
  auto base = Stopped ? DateTime().As(DateTimeKind::Utc) : DateTime::FromSystem(std::chrono::system_clock::now());
  return base + TimeSpan::FromTicks(TicksAhead);
}

void WallClock::MoveTo(DateTime today) { Advance(today.Date() - Today()); }

void WallClock::StopAt(DateTime utc) {
  Stopped = true;
  TicksAhead = utc.Ticks();
}

void WallClock::Advance(TimeSpan time) { TicksAhead += time.Ticks(); }

void WallClock::FollowSystem() {
  Stopped = false;
  TicksAhead = 0;
}

}
