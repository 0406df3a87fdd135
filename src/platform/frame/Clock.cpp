/*
 * Keeps a real time and one multiplied by Scale. Advance limits the length of a frame, while Pass
 * adds time in full and leaves the deltas alone.
 */
#include "platform/frame/Clock.h"

#include <algorithm>

namespace Platform {

void Clock::Advance(float seconds) {
  // A frame of 0.25 s counts as 0.1 s. With a Scale of 2, Delta is then 0.2 and Time grows by 0.2.
  realDelta_ = std::clamp(seconds, 0.0f, LongestFrame);
  delta_ = realDelta_ * Scale;
  Pass(realDelta_);
}

void Clock::Pass(double seconds) {
  realTime_ += seconds;
  time_ += seconds * Scale;
}

}
