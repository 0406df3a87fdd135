#include "platform/frame/Clock.h"

#include <algorithm>

namespace Platform {

void Clock::Advance(float seconds, bool moving) {
  UnscaledDelta = std::max(seconds, 0.0f);
  if (moving) UnscaledDelta = std::min(UnscaledDelta, LongestFrame);
  ScaledDelta = UnscaledDelta * Scale;
  UnscaledTime += UnscaledDelta;
  ScaledTime += ScaledDelta;
}

}
