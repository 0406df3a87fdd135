#pragma once
#include <deque>

#include "platform/draw/particles/Gradient.h"
#include "platform/geometry/Geometry.h"

namespace Platform {

class Painter;

class Trail {
public:
  void Step(Vec2 head, float seconds);
  void Clear() { points_.clear(); }
  void Draw(Painter&, const Matrix&) const;

  bool IsAlive() const { return points_.size() > 1; }

  Gradient Paint{Color::White, Color::White.WithAlpha(0)};  // from the head to the end
  float Width = 10, EndWidth = 0;
  float WidthMultiplier = 1;
  float Lifetime = 0.3f;  // seconds

private:
  struct Point {
    Vec2 Position;
    float Age;
  };
  std::deque<Point> points_;  // from the head to the end
};

}
