#pragma once
#include "platform/time/TimeSpan.h"

namespace Platform {

// How far the device's clock is ahead of UTC at an instant. `utc` counts from the year 1.
TimeSpan OffsetAtInstant(TimeSpan utc);
// The same for a time that the clock shows. A time that the clock skips or shows twice counts as standard time.
TimeSpan OffsetAtClock(TimeSpan local);

}
