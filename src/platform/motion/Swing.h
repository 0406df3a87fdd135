#pragma once
#include <vector>

#include "platform/geometry/Geometry.h"

namespace Platform {

// A push that swings out: how often a second, and how far beyond the start on the other side.
struct Punch {
  float Vibrato = 10, Elasticity = 1;
};

// Jolts to changing sides: how many a second, and by how many degrees they stray from a line.
struct Shake {
  float Vibrato = 10, Randomness = 90;
  bool FadeOut = true;
};

// A movement out to some points, one after another, and back to where it began.
class Swing {
public:
  Swing(Vec2 by, float seconds, Punch);
  Swing(Vec2 by, float seconds, Shake);

  Vec2 At(float part) const;

private:
  std::vector<Vec2> turns_;
};

}
