#include "platform/frame/Clock.h"

#include <algorithm>

namespace Platform {

void Clock::Advance(float seconds) {
  UnscaledDelta = std::clamp(seconds, 0.0f, LongestFrame);
  ScaledDelta = UnscaledDelta * Scale;
  UnscaledTime += UnscaledDelta;
  ScaledTime += ScaledDelta;
}

}
