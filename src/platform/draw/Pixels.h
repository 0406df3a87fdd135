#pragma once
#include <array>
#include <cstdint>
#include <filesystem>
#include <optional>
#include <string_view>
#include <vector>

#include "platform/geometry/Color.h"

namespace Platform {

// A picture in memory with 8 bits for each channel. The first row is the lowest. Colours are multiplied by their alpha.
class Pixels {
public:
  using Pixel = std::array<std::uint8_t, 4>;

  Pixels() = default;
  Pixels(int width, int height, Pixel all = {0, 0, 0, 0});

  // Reads every format that SDL reads: PNG, JPEG, WebP, GIF, BMP and more. Returns nothing if the bytes are no picture.
  static std::optional<Pixels> Decode(std::string_view bytes);
  static std::optional<Pixels> DrawSvg(std::string_view text, int width, int height);
  bool Save(const std::filesystem::path& png) const;

  Pixel& At(int x, int y) { return Data[std::size_t(y) * Width + x]; }
  const Pixel& At(int x, int y) const { return Data[std::size_t(y) * Width + x]; }
  // Returns the colour without the multiplication by alpha.
  Color ColorAt(int x, int y) const;

  Pixels Halved() const;
  // Makes each pixel the mean of `samples` × `samples` pixels, which are spread over about `spread` pixels around it.
  Pixels Blurred(int spread, int samples) const;

  int Width = 0, Height = 0;
  std::vector<Pixel> Data;
};

}
