#pragma once
#include "platform/time/DateTime.h"

namespace Platform {

// The present date and time. Any thread may read it.
class WallClock {
public:
  static DateTime UtcNow();
  static DateTime Now() { return UtcNow().ToLocal(); }
  static DateTime Today() { return Now().Date(); }

  // For tests, and for scripts that play on another day.
  static void MoveTo(DateTime today);
  static void StopAt(DateTime utc);  // from then on only `Advance` and `MoveTo` change the time
  static void Advance(TimeSpan);
  static void FollowSystem();  // undoes the functions above
};

}
