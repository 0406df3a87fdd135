/*
 * Evaluates a curve between its two neighbouring keys as a cubic Hermite spline.
 */
#include "platform/motion/Curve.h"

#include <algorithm>

namespace Platform {

float Curve::At(float time) const {
  if (Keys.empty()) return time;
  // Finds the first key after `time`. So `span` below is above zero, even if two keys share a
  // time.
  auto next = std::ranges::upper_bound(Keys, time, {}, &Key::Time);
  if (next == Keys.begin()) return next->Value;
  auto& last = *std::prev(next);
  if (next == Keys.end()) return last.Value;

  float span = next->Time - last.Time, t = (time - last.Time) / span, left = 1 - t;
  return left * left * ((1 + 2 * t) * last.Value + t * span * last.SlopeAfter) +
         t * t * ((1 + 2 * left) * next->Value - left * span * next->SlopeBefore);
}

}
