#pragma once
#include <vector>

#include "platform/geometry/Geometry.h"

namespace Platform {

// A push that swings out. Vibrato is the number of swings a second. Elasticity is how far it swings to the other side.
struct Punch {
  float Vibrato = 10, Elasticity = 1;
};

// Vibrato is the number of movements a second. Randomness is how far their directions vary, in degrees.
struct Shake {
  float Vibrato = 10, Randomness = 90;
  bool FadeOut = true;
};

// A movement through some points, one after another, and back to the start.
class Swing {
public:
  Swing(Vec2 by, float seconds, Punch);
  Swing(Vec2 by, float seconds, Shake);

  Vec2 At(float part) const;

private:
  std::vector<Vec2> turns_;
};

}
