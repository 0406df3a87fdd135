#pragma once
#include <vector>

#include "pelto/Pelto.h"
#include "platform/object/Node.h"

namespace Pelto {

float Between(float low, float high);

// How positions are spread around a node, so that no two lie too close together. Lengths are in units of the canvas.
struct SpreadSetup {
  enum class Type { Center = 0, RectArea = 1, Circle = 2 };
  Type SpreadType = Type::Center;

  float MinAreaX = 0, MaxAreaX = 1, MinAreaY = 0, MaxAreaY = 1;  // in parts of the node's rectangle
  float InnerRadius = 0, OuterRadius = 1;
  float AngleSlice = 360, AngleOffset = 0;  // degrees, counterclockwise from the right

  // Returns positions in the world.
  std::vector<Vec2> PositionsAround(const Node&, int amount) const;

private:
  Vec2 Draw(const Node&, float unit) const;
};

}
