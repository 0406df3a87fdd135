#pragma once
#include <array>
#include <cstdint>

#include "platform/draw/Styles.h"
#include "platform/geometry/Color.h"
#include "platform/geometry/Geometry.h"

namespace Platform {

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

using Packed = std::uint32_t;  // 8 bits a channel, red in the lowest, multiplied by alpha

inline Packed Pack(const Color& color, float alpha) {
  float a = std::clamp(color.A * alpha, 0.0f, 1.0f);
  auto byte = [](float part) { return Packed(std::clamp(part, 0.0f, 1.0f) * 255 + 0.5f); };
  return byte(color.R * a) | byte(color.G * a) << 8 | byte(color.B * a) << 16 | byte(a) << 24;
}

// All that the shader knows of one thing to draw. Lengths are in pixels.
struct Quad {
  Vec2 Center, Half;
  Vec2 AxisX{1, 0}, AxisY{0, 1};
  std::array<float, 4> Shape{};  // radii; or borders, the size of a tile, an angle and its size
  std::array<float, 4> Area{};   // on the texture; without one: the height of the lip, or where the shadow went
  std::array<Packed, 4> Paint{};
  Packed Second = 0, Third = 0;  // border and lip
  Vec2 Widths;                   // border and blur; or pixels to a texel
  std::uint32_t Flags = 0;       // kind, clip, page
  std::uint32_t Spare = 0;

  void Set(Drawn kind, int page = 0) { Flags = std::uint32_t(kind) | std::uint32_t(page) << 12; }
  Drawn Kind() const { return Drawn(Flags & 15); }
};

}
