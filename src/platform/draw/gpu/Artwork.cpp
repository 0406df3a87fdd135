#include "platform/draw/gpu/Artwork.h"

namespace Platform {

namespace {

// Larger SVGs are drawn at this size and then stretched, so that no frame takes long.
constexpr float LongestSide = 2048, MostPixels = 200'000;

Rect Whole(const Texture& sheet) { return {0, 0, float(sheet.Width), float(sheet.Height)}; }

}

Patch Print::Show(Atlas& atlas, const std::function<Pixels()>& draw) {
  if (own_ && own_->Alive()) return {own_, 0, Whole(*own_)};

  if (!atlas.Use(place_)) {
    Pixels pixels = draw();
    if (std::max(pixels.Width, pixels.Height) > Atlas::LargestPicture) {
      own_ = std::make_shared<Texture>(pixels.Width, pixels.Height);
      own_->Write(pixels);
      return {own_, 0, Whole(*own_)};
    }
    if (!atlas.Keep(place_, pixels)) return {};
  }
  return {atlas.Pages(), place_.Page, {float(place_.X), float(place_.Y), float(place_.Width), float(place_.Height)}};
}

Patch PixelArt::Show(Atlas& atlas, Vec2 pixels) {
  static const int most = Texture::LargestSide();
  std::size_t halvings = 0;
  int width = source_.Width, height = source_.Height;
  auto smaller = [&] { return width / 2 >= pixels.X && height / 2 >= pixels.Y; };
  while (halvings + 1 < prints_.size() && (smaller() || std::max(width, height) > most)) {
    width /= 2;
    height /= 2;
    ++halvings;
  }
  return prints_[halvings].Show(atlas, [&] {
    Pixels picture = source_;
    for (std::size_t i = 0; i < halvings; ++i) picture = picture.Halved();
    return picture;
  });
}

Patch SvgArt::Show(Atlas& atlas, Vec2 pixels) {
  float zoom = std::max(pixels.X / size_.X, pixels.Y / size_.Y), longer = std::max(size_.X, size_.Y);
  float most = std::min(LongestSide, std::sqrt(MostPixels * longer / std::min(size_.X, size_.Y)));
  float side = std::clamp(std::round(longer * zoom), 1.0f, most);
  auto [print, drawn, exact] = prints_.For(side, atlas.Frame());
  Patch patch = print.Show(atlas, [&] {
    Vec2 size = size_ * (drawn / longer);
    int width = std::max(1, int(std::lround(size.X))), height = std::max(1, int(std::lround(size.Y)));
    return Pixels::DrawSvg(text_, width, height).value_or(Pixels(1, 1));
  });
  patch.Exact = exact;
  return patch;
}

Patch DrawnArt::Show(Atlas&, Vec2) { return sheet_->Alive() ? Patch{sheet_, 0, Whole(*sheet_)} : Patch{}; }

}
