#pragma once
#include "platform/time/DateTime.h"

namespace Platform {

// What day and time it is.
class WallClock {
public:
  static DateTime UtcNow();
  static DateTime Now() { return UtcNow().ToLocal(); }
  static DateTime Today() { return Now().Date(); }

  // For tests, and for scripts that play on another day.
  static void MoveTo(DateTime today);

private:
  static inline TimeSpan Ahead;
};

}
