#pragma once
#include <filesystem>
#include <memory>
#include <string>
#include <string_view>

#include "platform/geometry/Geometry.h"

namespace Platform {

class Artwork;
class Pixels;

// An SVG is drawn at the size at which it is shown. Its `currentColor` becomes white, which takes on any tint.
class Sprite {
public:
  using Ref = std::shared_ptr<const Sprite>;

  // A file that can't be read is logged and gives a placeholder less than 16 pixels wide.
  static Ref Load(const std::filesystem::path&);
  static Ref FromBytes(std::string_view bytes, std::string name);
  static Ref FromPixels(Pixels, std::string name);

  Sprite(std::string name, Vec2 size, std::shared_ptr<Artwork>);

  std::string Name;
  Vec2 Size;               // pixels, including the padding
  Vec2 Pivot{0.5f, 0.5f};  // in parts of the size
  float PixelsPerUnit = 100;
  Edges Border;   // pixels at each side that keep their size when the rest is stretched
  Edges Padding;  // empty pixels around the artwork
  std::shared_ptr<Artwork> Art;
};

}
