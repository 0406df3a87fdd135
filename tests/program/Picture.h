#pragma once
#include <cstdint>
#include <filesystem>
#include <string>
#include <vector>

namespace Outside {

struct Spot {
  int X = 0, Y = 0;
};

// What a display shows, in pixels from its upper left corner.
class Picture {
public:
  explicit Picture(const std::filesystem::path& xwd);

  unsigned At(Spot) const;  // 0xRRGGBB
  // The shapes that have exactly this color, such as the letters on a board. Specks don't count.
  int CountShapes(Spot from, Spot to, unsigned color) const;

private:
  int width_ = 0;
  std::vector<uint32_t> pixels_;
};

}
