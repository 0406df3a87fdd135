#include "platform/draw/Sprite.h"

#include <boost/algorithm/string/replace.hpp>
#include <fstream>

#include "platform/draw/Pixels.h"
#include "platform/draw/gpu/Artwork.h"
#include "platform/log/Log.h"

namespace Platform {

namespace {

Pixels Placeholder() {
  Pixels checks(8, 8, {128, 128, 128, 255});
  for (int y = 0; y < 8; ++y) {
    for (int x = 0; x < 8; ++x) {
      if ((x / 2 + y / 2) % 2) checks.At(x, y) = {224, 64, 160, 255};
    }
  }
  return checks;
}

bool IsSvg(std::string_view bytes) { return bytes.substr(0, 1024).find("<svg") != bytes.npos; }

// Most SVGs state their size in the first tag, so they needn't be drawn to measure them.
std::optional<Vec2> StatedSize(std::string_view svg) {
  std::string tag(svg.substr(0, svg.find('>')));
  auto box = tag.find("viewBox=");
  Vec2 size;
  bool stated = box != tag.npos && !tag.contains(" width=") && !tag.contains(" height=") &&
                std::sscanf(tag.c_str() + box, "viewBox=\"%*f %*f %f %f\"", &size.X, &size.Y) == 2;
  if (!stated || size.X <= 0 || size.Y <= 0) return {};
  return size;
}

// `currentColor` marks the parts of an icon that take on the colour of the text around them. White takes on any tint.
std::string WithWhite(const std::string& text) { return boost::replace_all_copy(text, "currentColor", "#FFFFFF"); }

Sprite::Ref FromSvg(std::string_view text, std::string name, Vec2 size) {
  return std::make_shared<Sprite>(std::move(name), size, std::make_shared<SvgArt>(WithWhite(std::string(text)), size));
}

}

Sprite::Sprite(std::string name, Vec2 size, std::shared_ptr<Artwork> art)
    : Name(std::move(name)), Size(size), Art(std::move(art)) {}

Sprite::Ref Sprite::Load(const std::filesystem::path& path) {
  std::ifstream file(path, std::ios::binary);
  std::string bytes(std::istreambuf_iterator<char>(file), {});
  return FromBytes(bytes, path.stem().string());
}

Sprite::Ref Sprite::FromBytes(std::string_view bytes, std::string name) {
  bool svg = IsSvg(bytes);
  if (auto size = svg ? StatedSize(bytes) : std::nullopt) return FromSvg(bytes, std::move(name), *size);

  auto pixels = Pixels::Decode(bytes);
  if (!pixels) {
    Log::Error("The picture {} can't be read.", name);
    return FromPixels(Placeholder(), std::move(name));
  }
  if (svg) return FromSvg(bytes, std::move(name), {float(pixels->Width), float(pixels->Height)});
  return FromPixels(std::move(*pixels), std::move(name));
}

Sprite::Ref Sprite::FromPixels(Pixels pixels, std::string name) {
  Vec2 size{float(pixels.Width), float(pixels.Height)};
  return std::make_shared<Sprite>(std::move(name), size, std::make_shared<PixelArt>(std::move(pixels)));
}

}
