#include "platform/frame/Clock.h"

#include <algorithm>

namespace Platform {

void Clock::Advance(float seconds) {
  UnscaledDelta = std::clamp(seconds, 0.0f, LongestFrame);
  ScaledDelta = UnscaledDelta * Scale;
  Pass(UnscaledDelta);
}

void Clock::Pass(double seconds) {
  UnscaledTime += seconds;
  ScaledTime += seconds * Scale;
}

}
