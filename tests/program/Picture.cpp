/*
 * Reads a screen dump in the XWD format into memory and answers questions about its colors. The
 * constructor loads the whole picture once, so one object is one moment of the display.
 */
#include "tests/program/Picture.h"

#include <arpa/inet.h>

#include <fstream>
#include <set>

namespace Outside {

// A header of big-endian numbers, a table of colors, then four bytes for each pixel.
Picture::Picture(const std::filesystem::path& xwd) {
  // Places in the header count numbers of four bytes. Pixels follow the header and the colors: 160
  // bytes and 256 colors would put them at 160 + 256 * 12 = 3232.
  constexpr int HeaderSize = 0, Width = 4, Height = 5, Colors = 19, BytesPerColor = 12;
  std::ifstream file(xwd, std::ios::binary);
  uint32_t header[Colors + 1] = {};
  file.read(reinterpret_cast<char*>(header), sizeof header);
  auto number = [&](int place) { return int(ntohl(header[place])); };

  width_ = number(Width);
  pixels_.resize(std::size_t(width_) * number(Height));
  file.seekg(number(HeaderSize) + number(Colors) * BytesPerColor);
  file.read(reinterpret_cast<char*>(pixels_.data()), std::streamsize(pixels_.size() * sizeof(uint32_t)));
}

unsigned Picture::At(Spot spot) const { return pixels_.at(std::size_t(spot.Y) * width_ + spot.X) & 0xFFFFFF; }

int Picture::CountShapes(Spot from, Spot to, unsigned color) const {
  constexpr int Speck = 30;
  std::set<std::pair<int, int>> left;
  for (int y = from.Y; y < to.Y; y++)
    for (int x = from.X; x < to.X; x++)
      if (At({x, y}) == color) left.emplace(x, y);

  int shapes = 0;
  while (!left.empty()) {
    // Takes any pixel that is left and gathers its neighbors until none is added. Erasing a pixel
    // keeps it from being taken twice. Pixels that touch just at a corner belong to different
    // shapes.
    std::vector shape{left.extract(left.begin()).value()};
    for (std::size_t i = 0; i < shape.size(); i++) {
      auto [x, y] = shape[i];
      for (auto next : {std::pair(x + 1, y), {x - 1, y}, {x, y + 1}, {x, y - 1}})
        if (left.erase(next)) shape.push_back(next);
    }
    if (shape.size() > Speck) shapes++;
  }
  return shapes;
}

}
