#pragma once
#include <array>
#include <cstdint>

#include "platform/draw/Styles.h"
#include "platform/geometry/Color.h"
#include "platform/geometry/Geometry.h"

namespace Platform {

// The plain shader knows what comes before `Ring`; the rich one, which is slower, knows all.
enum class Drawn : std::uint32_t { Glyph, Box, Picture, Ring, Shadow, Inner, Sliced, Frame, Tiled, Sector, Plain };

// 8 bits a channel, red in the lowest, multiplied by alpha.
using Packed = std::uint32_t;

Packed Pack(const Color&, float alpha);
std::array<Packed, 4> Pack(const Tint&, float alpha);

// All that the shader knows of one thing to draw. Lengths are in pixels.
struct Quad {
  static Quad At(const Matrix&, const Rect&);
  // What stands upright begins and ends with whole pixels, so that its edges are sharp.
  static Quad Sharp(const Matrix&, const Rect&);

  void Set(Drawn kind, int page = 0) { Flags = std::uint32_t(kind) | std::uint32_t(page) << 12; }
  void SetClip(int slot) { Flags |= std::uint32_t(slot) << 4; }
  Drawn Kind() const { return Drawn(Flags & 15); }
  void Round(const PerCorner<float>& radius, float stretch);
  void Move(Vec2 by) { Center += AxisX * by.X + AxisY * by.Y; }
  void Grow(float by);
  void CropTo(const Rect&);
  bool Upright() const { return AxisX == Vec2{1, 0} && AxisY == Vec2{0, 1}; }
  bool Rich() const { return Kind() > Drawn::Picture; }
  Rect Reach() const;  // everything it can touch lies in there

  Vec2 Center{}, Half{};
  Vec2 AxisX{1, 0}, AxisY{0, 1};
  std::array<float, 4> Radii{};
  std::array<float, 4> Area{};   // on the texture
  std::array<float, 4> Extra{};  // the height of the lip; where a shadow falls; borders; a tile's size; a sector
  std::array<Packed, 4> Paint{};
  Packed Second = 0, Third = 0;  // border and lip
  Vec2 Widths{};                 // border and blur; or pixels to a texel
  std::uint32_t Flags = 0;
  std::array<std::int16_t, 4> Crop{0, 0, 0x7FFF, 0x7FFF};  // of what stands upright
};

}
