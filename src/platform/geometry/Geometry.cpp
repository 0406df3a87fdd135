/*
 * Builds and inverts the maps that place shapes, and finds the bounds of a mapped rectangle.
 */
#include "platform/geometry/Geometry.h"

#include <numbers>

namespace Platform {

Matrix Matrix::Of(Vec2 position, float degrees, Vec2 scale) {
  degrees = std::fmod(degrees, 360.0f);  // a whole turn leaves a shape exactly upright, and therefore sharp
  if (degrees == 0) return {scale.X, 0, 0, scale.Y, position.X, position.Y};

  float angle = degrees * std::numbers::pi_v<float> / 180;
  float sine = std::sin(angle), cosine = std::cos(angle);
  // Turns counterclockwise after scaling: at 90 degrees, scale (2, 1) and position (0, 0), the
  // point (1, 0) lands on (0, 2).
  return {cosine * scale.X, sine * scale.X, -sine * scale.Y, cosine * scale.Y, position.X, position.Y};
}

Matrix Matrix::Inverse() const {
  float determinant = Determinant();
  if (determinant == 0) return {0, 0, 0, 0, 0, 0};

  float k = 1 / determinant;
  // The last two values undo the shift, so (X, Y) maps back to (0, 0).
  return {D * k, -B * k, -C * k, A * k, (C * Y - D * X) * k, (B * X - A * Y) * k};
}

Corners Matrix::operator*(const Rect& r) const {
  Vec2 low = r.Min(), high = r.Max();
  return {*this * low, *this * Vec2{low.X, high.Y}, *this * high, *this * Vec2{high.X, low.Y}};
}

Rect Around(const Corners& corners) {
  // Starting at a corner keeps the origin out of the bounds.
  Vec2 low = corners[0], high = corners[0];
  for (Vec2 p : corners) {
    low = {std::min(low.X, p.X), std::min(low.Y, p.Y)};
    high = {std::max(high.X, p.X), std::max(high.Y, p.Y)};
  }
  return Rect::Between(low, high);
}

}
