#pragma once
#include <vector>

namespace Platform {

// A curve through some points. Each has a slope before and one after it. Outside of the points the curve is level.
struct Curve {
  struct Key {
    float Time, Value;
    float SlopeBefore = 0, SlopeAfter = 0;
  };

  std::vector<Key> Keys{{0, 0}, {1, 1}};  // sorted by time; the default rises from 0 to 1, smoothly at both ends

  float At(float time) const;
};

}
