#pragma once
#include <array>
#include <cstdint>
#include <filesystem>
#include <optional>
#include <string_view>
#include <vector>

#include "platform/geometry/Color.h"

namespace Platform {

// A picture in memory, 8 bits a channel. Rows go from the bottom up, colours are multiplied by their alpha.
class Pixels {
public:
  using Pixel = std::array<std::uint8_t, 4>;

  Pixels() = default;
  Pixels(int width, int height, Pixel all = {0, 0, 0, 0});

  // Whatever SDL reads: PNG, JPEG, WebP, GIF, BMP and more. Nothing when the bytes are no picture.
  static std::optional<Pixels> Decode(std::string_view bytes);
  // Draws an SVG text at this size.
  static std::optional<Pixels> DrawSvg(std::string_view text, int width, int height);
  bool Save(const std::filesystem::path& png) const;

  Pixel& At(int x, int y) { return Data[std::size_t(y) * Width + x]; }
  const Pixel& At(int x, int y) const { return Data[std::size_t(y) * Width + x]; }
  // The colour as a person would name it, not multiplied.
  Color ColorAt(int x, int y) const;

  Pixels Halved() const;
  // The mean of `samples` × `samples` pixels, spread over about `spread` pixels around each.
  Pixels Blurred(int spread, int samples) const;

  int Width = 0, Height = 0;
  std::vector<Pixel> Data;
};

}
