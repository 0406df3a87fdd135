#pragma once
#include <array>
#include <cstdint>

#include "platform/draw/Styles.h"
#include "platform/geometry/Color.h"
#include "platform/geometry/Geometry.h"

namespace Platform {

// The shader knows them by these numbers.
enum class Drawn : std::uint32_t {
  Glyph,
  Box,
  Ring,
  Shadow,
  InnerShadow,
  Picture,
  Sliced,
  Frame,
  Tiled,
  Sector,
  Plain
};

// 8 bits a channel, red in the lowest, multiplied by alpha.
using Packed = std::uint32_t;

Packed Pack(const Color&, float alpha);
std::array<Packed, 4> Pack(const Tint&, float alpha);

// All that the shader knows of one thing to draw. Lengths are in pixels.
struct Quad {
  // What stands upright begins and ends with whole pixels, so that its edges are sharp.
  static Quad At(const Matrix&, const Rect&);

  void Set(Drawn kind, int page = 0) { Flags = std::uint32_t(kind) | std::uint32_t(page) << 12; }
  void SetClip(int slot) { Flags |= std::uint32_t(slot) << 4; }
  Drawn Kind() const { return Drawn(Flags & 15); }
  void Round(const PerCorner<float>& radius, float stretch);
  void Move(Vec2 by) { Center += AxisX * by.X + AxisY * by.Y; }
  void Grow(float by);
  Rect Reach() const;  // everything it can touch lies in there

  Vec2 Center{}, Half{};
  Vec2 AxisX{1, 0}, AxisY{0, 1};
  std::array<float, 4> Shape{};  // radii; or borders, the size of a tile, an angle and its size
  std::array<float, 4> Area{};   // on the texture; without one: the height of the lip, or where the shadow went
  std::array<Packed, 4> Paint{};
  Packed Second = 0, Third = 0;  // border and lip
  Vec2 Widths{};                 // border and blur; or pixels to a texel
  std::uint32_t Flags = 0;
  std::uint32_t Spare = 0;
};

}
