#pragma once
#include <vector>

namespace Platform {

// A line drawn by hand through some points, each with its slope before and behind it. Level outside of them.
struct Curve {
  struct Key {
    float Time, Value;
    float SlopeBefore = 0, SlopeAfter = 0;
  };

  std::vector<Key> Keys{{0, 0}, {1, 1}};  // by time; from 0 to 1, softly at both ends

  float At(float time) const;
};

}
