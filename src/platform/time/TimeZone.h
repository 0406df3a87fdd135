#pragma once
#include "platform/time/TimeSpan.h"

namespace Platform {

// How far the device's clock is ahead of UTC. Moments count from the year 1.
TimeSpan OffsetAtInstant(TimeSpan utc);
// An hour that the clock skips or shows twice counts as standard time.
TimeSpan OffsetAtClock(TimeSpan local);

}
