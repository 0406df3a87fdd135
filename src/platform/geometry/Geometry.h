/*
 * Provides the plane geometry for points, upright rectangles and affine maps. A Matrix maps a Vec2
 * to a Vec2, but a Rect to four Corners, since a turned rectangle is no longer a Rect. Around
 * leads from the corners back to an upright Rect.
 */
#pragma once
#include <algorithm>
#include <array>
#include <cmath>

namespace Platform {

struct Vec2 {
  float X = 0, Y = 0;

  friend constexpr Vec2 operator+(Vec2 a, Vec2 b) { return {a.X + b.X, a.Y + b.Y}; }
  friend constexpr Vec2 operator-(Vec2 a, Vec2 b) { return {a.X - b.X, a.Y - b.Y}; }
  // Works on each axis separately; this is not a dot product.
  friend constexpr Vec2 operator*(Vec2 a, Vec2 b) { return {a.X * b.X, a.Y * b.Y}; }
  friend constexpr Vec2 operator/(Vec2 a, Vec2 b) { return {a.X / b.X, a.Y / b.Y}; }
  friend constexpr Vec2 operator*(Vec2 a, float k) { return {a.X * k, a.Y * k}; }
  friend constexpr Vec2 operator/(Vec2 a, float k) { return {a.X / k, a.Y / k}; }
  constexpr Vec2 operator-() const { return {-X, -Y}; }
  constexpr Vec2& operator+=(Vec2 b) { return *this = *this + b; }
  constexpr Vec2& operator-=(Vec2 b) { return *this = *this - b; }
  constexpr bool operator==(const Vec2&) const = default;

  float Length() const { return std::hypot(X, Y); }
};

constexpr Vec2 Lerp(Vec2 a, Vec2 b, float t) { return a + (b - a) * t; }

// A rectangle by its lower left corner and its size. The y axis points up.
struct Rect {
  float X = 0, Y = 0, Width = 0, Height = 0;

  // Does not sort its arguments: a low point beyond the high one gives a negative size, which
  // counts as Empty.
  static constexpr Rect Between(Vec2 low, Vec2 high) { return {low.X, low.Y, high.X - low.X, high.Y - low.Y}; }

  constexpr Vec2 Min() const { return {X, Y}; }
  constexpr Vec2 Max() const { return {X + Width, Y + Height}; }
  constexpr Vec2 Size() const { return {Width, Height}; }
  constexpr Vec2 Center() const { return {X + Width / 2, Y + Height / 2}; }
  constexpr bool Empty() const { return Width <= 0 || Height <= 0; }

  // A point on the edge is inside.
  constexpr bool Contains(Vec2 p) const { return p.X >= X && p.Y >= Y && p.X <= X + Width && p.Y <= Y + Height; }
  // Rectangles that only share an edge do not overlap, although Contains counts the edge as
  // inside.
  constexpr bool Overlaps(const Rect& o) const {
    return X < o.X + o.Width && o.X < X + Width && Y < o.Y + o.Height && o.Y < Y + Height;
  }
  constexpr Rect Grown(float by) const { return {X - by, Y - by, Width + 2 * by, Height + 2 * by}; }
  // Without a common part the size is 0, not negative: from 0 to 2 and from 5 to 6 give low 5 and
  // high 2, which is raised to 5.
  constexpr Rect Common(const Rect& o) const {
    Vec2 low{std::max(X, o.X), std::max(Y, o.Y)};
    Vec2 high{std::min(X + Width, o.X + o.Width), std::min(Y + Height, o.Y + o.Height)};
    return Between(low, {std::max(low.X, high.X), std::max(low.Y, high.Y)});
  }
  constexpr bool operator==(const Rect&) const = default;
};

struct Edges {
  float Left = 0, Bottom = 0, Right = 0, Top = 0;
  constexpr bool operator==(const Edges&) const = default;
};

// The corners of a shape: lower left, upper left, upper right, lower right.
using Corners = std::array<Vec2, 4>;

// (A, B) is where the x direction goes, (C, D) where the y direction goes, and (X, Y) is the
// shift. The defaults change nothing.
struct Matrix {
  float A = 1, B = 0, C = 0, D = 1, X = 0, Y = 0;

  static Matrix Of(Vec2 position, float degrees, Vec2 scale);

  constexpr Vec2 operator*(Vec2 p) const { return {A * p.X + C * p.Y + X, B * p.X + D * p.Y + Y}; }
  // The right map is applied first, so parent * child takes a point from the child's space through
  // the parent's.
  constexpr Matrix operator*(const Matrix& m) const {
    return {A * m.A + C * m.B, B * m.A + D * m.B,     A * m.C + C * m.D,
            B * m.C + D * m.D, A * m.X + C * m.Y + X, B * m.X + D * m.Y + Y};
  }
  constexpr float Determinant() const { return A * D - B * C; }

  Matrix Inverse() const;  // if the determinant is 0, it maps everything to (0, 0)
  Corners operator*(const Rect&) const;
  // The factor by which the map makes lines longer, averaged over both directions.
  float Stretch() const { return std::sqrt(std::abs(Determinant())); }
  // Compares exactly, so the slightest turn, a mirrored axis or a half turn is not upright.
  bool Upright() const { return B == 0 && C == 0 && A > 0 && D > 0; }

  constexpr bool operator==(const Matrix&) const = default;
};

// The smallest upright rectangle that holds all four corners.
Rect Around(const Corners&);

}
