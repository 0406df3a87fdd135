#include "platform/draw/gpu/Artwork.h"

namespace Platform {

namespace {

// Beyond these, an SVG is shown larger than it was drawn. No frame shall wait long for it.
constexpr float LongestSide = 2048, MostPixels = 200'000;

Rect Whole(const Texture& sheet) { return {0, 0, float(sheet.Width), float(sheet.Height)}; }

}

Patch Print::Show(Atlas& atlas, const std::function<Pixels()>& draw) {
  if (Own && Own->Alive()) return {Own, 0, Whole(*Own)};

  if (!atlas.Use(Place)) {
    Pixels pixels = draw();
    if (std::max(pixels.Width, pixels.Height) > Atlas::LargestPicture) {
      Own = std::make_shared<Texture>(pixels.Width, pixels.Height);
      Own->Write(pixels);
      return {Own, 0, Whole(*Own)};
    }
    if (!atlas.Keep(Place, pixels)) return {};
  }
  return {atlas.Pages(), Place.Page, {float(Place.X), float(Place.Y), float(Place.Width), float(Place.Height)}};
}

Patch PixelArt::Show(Atlas& atlas, Vec2 pixels) {
  static const int most = Texture::LargestSide();
  std::size_t halvings = 0;
  int width = Source.Width, height = Source.Height;
  auto smaller = [&] { return width / 2 >= pixels.X && height / 2 >= pixels.Y; };
  while (halvings + 1 < Prints.size() && (smaller() || std::max(width, height) > most)) {
    width /= 2;
    height /= 2;
    ++halvings;
  }
  return Prints[halvings].Show(atlas, [&] {
    Pixels picture = Source;
    for (std::size_t i = 0; i < halvings; ++i) picture = picture.Halved();
    return picture;
  });
}

Patch SvgArt::Show(Atlas& atlas, Vec2 pixels) {
  float zoom = std::max(pixels.X / Size.X, pixels.Y / Size.Y), longer = std::max(Size.X, Size.Y);
  float most = std::min(LongestSide, std::sqrt(MostPixels * longer / std::min(Size.X, Size.Y)));
  float side = std::clamp(std::round(longer * zoom), 1.0f, most);
  auto [print, drawn, exact] = Prints.For(side, atlas.Frame());
  Patch patch = print.Show(atlas, [&] {
    Vec2 size = Size * (drawn / longer);
    int width = std::max(1, int(std::lround(size.X))), height = std::max(1, int(std::lround(size.Y)));
    return Pixels::DrawSvg(Text, width, height).value_or(Pixels(1, 1));
  });
  patch.Exact = exact;
  return patch;
}

Patch DrawnArt::Show(Atlas&, Vec2) { return Sheet->Alive() ? Patch{Sheet, 0, Whole(*Sheet)} : Patch{}; }

}
