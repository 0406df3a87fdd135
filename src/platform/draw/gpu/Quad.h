#pragma once
#include <array>
#include <cstdint>

#include "platform/draw/Styles.h"
#include "platform/geometry/Color.h"
#include "platform/geometry/Geometry.h"

namespace Platform {

// The plain shader draws the kinds before `Ring`. The rich shader draws all kinds, but is slower.
enum class Drawn : std::uint32_t { Glyph, Box, Picture, Ring, Shadow, Inner, Sliced, Frame, Tiled, Sector, Plain };

// A colour with 8 bits for each channel, red in the lowest ones. It is multiplied by its alpha.
using Packed = std::uint32_t;

Packed Pack(const Color&, float alpha);
std::array<Packed, 4> Pack(const Tint&, float alpha);

// One shape, in the form in which the shader gets it. Lengths are in pixels.
struct Quad {
  static Quad At(const Matrix&, const Rect&);
  // Moves the edges of an upright shape to whole pixels, which keeps them sharp.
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
  Rect Reach() const;  // the area that the shape can touch

  Vec2 Center{}, Half{};
  Vec2 AxisX{1, 0}, AxisY{0, 1};
  std::array<float, 4> Radii{};
  std::array<float, 4> Area{};  // the picture's place on its texture
  // By kind: the height of the lip, a shadow's offset, borders, a tile's size or a sector.
  std::array<float, 4> Extra{};
  std::array<Packed, 4> Paint{};
  Packed Second = 0, Third = 0;  // the colours of border and lip
  Vec2 Widths{};                 // the widths of border and blur, or the pixels for each texel
  std::uint32_t Flags = 0;
  std::array<std::int16_t, 4> Crop{0, 0, 0x7FFF, 0x7FFF};  // the visible part; for upright shapes only
};

}
