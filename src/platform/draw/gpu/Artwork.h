#pragma once
#include <functional>
#include <memory>
#include <string>

#include "platform/draw/Pixels.h"
#include "platform/draw/gpu/Atlas.h"
#include "platform/draw/gpu/Sizes.h"
#include "platform/geometry/Geometry.h"

namespace Platform {

// The part of a texture in which a picture lies.
struct Patch {
  std::shared_ptr<Texture> Sheet{};  // null if there is nothing to show
  int Page = 0;
  Rect Area;
  bool Exact = true;  // if false, the next frame has a sharper picture
};

// Pixels on the graphics card. Small pictures lie in the atlas, large ones have a texture of their own.
class Print {
public:
  Patch Show(Atlas&, const std::function<Pixels()>& draw);

private:
  Region place_;
  std::shared_ptr<Texture> own_;
};

// The contents of a sprite, which can be shown at any size.
class Artwork {
public:
  virtual ~Artwork() = default;
  virtual Patch Show(Atlas&, Vec2 pixels) = 0;
};

class PixelArt : public Artwork {
public:
  explicit PixelArt(Pixels pixels) : source_(std::move(pixels)) {}
  Patch Show(Atlas&, Vec2 pixels) override;

private:
  Pixels source_;
  std::array<Print, 14> prints_;  // each one has half the size of the one before
};

class SvgArt : public Artwork {
public:
  SvgArt(std::string text, Vec2 size) : text_(std::move(text)), size_(size) {}
  Patch Show(Atlas&, Vec2 pixels) override;

private:
  std::string text_;
  Vec2 size_;
  Sizes<Print> prints_;
};

// What the game has drawn into a texture of its own.
class DrawnArt : public Artwork {
public:
  explicit DrawnArt(std::shared_ptr<Texture> sheet) : sheet_(std::move(sheet)) {}
  Patch Show(Atlas&, Vec2) override;

private:
  std::shared_ptr<Texture> sheet_;
};

}
