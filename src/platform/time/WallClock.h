#pragma once
#include "platform/time/DateTime.h"

namespace Platform {

// What day and time it is. Readable from any thread.
class WallClock {
public:
  static DateTime UtcNow();
  static DateTime Now() { return UtcNow().ToLocal(); }
  static DateTime Today() { return Now().Date(); }

  // For tests, and for scripts that play on another day.
  static void MoveTo(DateTime today);
  static void StopAt(DateTime utc);  // from now on only `Advance` and `MoveTo` move it
  static void Advance(TimeSpan);
  static void FollowSystem();  // undoes all three
};

}
