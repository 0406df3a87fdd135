#pragma once
#include <filesystem>
#include <memory>
#include <string>
#include <string_view>

#include "platform/geometry/Geometry.h"

namespace Platform {

class Artwork;
class Pixels;

// A picture that can be shown. Copies share the artwork, so one picture can have several borders.
// SVG is drawn at the size at which it is shown. `currentColor` in it is white, which takes on any tint.
class Sprite {
public:
  using Ref = std::shared_ptr<const Sprite>;

  // What can't be read gives a small placeholder, less than 16 pixels wide, and a line in the log.
  static Ref Load(const std::filesystem::path&);
  static Ref FromBytes(std::string_view bytes, std::string name);
  static Ref FromPixels(Pixels, std::string name);

  Sprite(std::string name, Vec2 size, std::shared_ptr<Artwork>);

  std::string Name;
  Vec2 Size;               // pixels, the padding included
  Vec2 Pivot{0.5f, 0.5f};  // parts of the size
  float PixelsPerUnit = 100;
  Edges Border;   // pixels that keep their size when the rest is stretched
  Edges Padding;  // empty pixels around the artwork
  std::shared_ptr<Artwork> Art;
};

}
