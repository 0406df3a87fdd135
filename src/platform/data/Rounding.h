#pragma once
#include <cmath>
#include <limits>

namespace Platform {

// Towards zero. What no int can hold becomes the nearest one that can; "not a number" becomes 0.
constexpr int Truncated(double value) {
  if (value != value) return 0;
  if (value <= std::numeric_limits<int>::min()) return std::numeric_limits<int>::min();
  if (value >= std::numeric_limits<int>::max()) return std::numeric_limits<int>::max();
  return static_cast<int>(value);
}

// To the nearest, and from the middle to the even one: 0.5 gives 0, 1.5 gives 2.
inline int Rounded(double value) { return Truncated(std::nearbyint(value)); }

}
