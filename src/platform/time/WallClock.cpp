#include "platform/time/WallClock.h"

namespace Platform {

DateTime WallClock::UtcNow() { return DateTime::FromSystem(std::chrono::system_clock::now()) + Ahead; }

void WallClock::MoveTo(DateTime today) {
  Ahead = {};
  Ahead = today.Date() - Today();
}

}
