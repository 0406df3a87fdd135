#include "platform/draw/Pixels.h"

#include <SDL2/SDL_image.h>

namespace Platform {

namespace {

using Picture = std::unique_ptr<SDL_Surface, decltype(&SDL_FreeSurface)>;

SDL_RWops* Reader(std::string_view bytes) { return SDL_RWFromConstMem(bytes.data(), int(bytes.size())); }

std::uint8_t Times(std::uint8_t channel, std::uint8_t alpha) { return std::uint8_t((channel * alpha + 127) / 255); }
std::uint8_t Over(std::uint8_t channel, std::uint8_t alpha) {
  return alpha ? std::uint8_t(std::min(255, (channel * 255 + alpha / 2) / alpha)) : 0;
}

std::optional<Pixels> Take(SDL_Surface* read) {
  Picture source(read, SDL_FreeSurface);
  if (!source || source->w <= 0 || source->h <= 0) return {};
  if (source->format->format != SDL_PIXELFORMAT_RGBA32)
    source.reset(SDL_ConvertSurfaceFormat(source.get(), SDL_PIXELFORMAT_RGBA32, 0));
  if (!source) return {};

  Pixels pixels(source->w, source->h);
  for (int y = 0; y < pixels.Height; ++y) {
    auto* row = static_cast<const std::uint8_t*>(source->pixels) + std::size_t(pixels.Height - 1 - y) * source->pitch;
    for (int x = 0; x < pixels.Width; ++x, row += 4) {
      pixels.At(x, y) = {Times(row[0], row[3]), Times(row[1], row[3]), Times(row[2], row[3]), row[3]};
    }
  }
  return pixels;
}

}

Pixels::Pixels(int width, int height, Pixel all)
    : Width(width), Height(height), Data(std::size_t(width) * height, all) {}

std::optional<Pixels> Pixels::Decode(std::string_view bytes) {
  if (bytes.empty()) return {};
  return Take(IMG_Load_RW(Reader(bytes), 1));
}

std::optional<Pixels> Pixels::DrawSvg(std::string_view text, int width, int height) {
  return Take(IMG_LoadSizedSVG_RW(Reader(text), width, height));
}

bool Pixels::Save(const std::filesystem::path& png) const {
  std::vector<Pixel> rows;
  rows.reserve(Data.size());
  for (int y = Height - 1; y >= 0; --y) {
    for (int x = 0; x < Width; ++x) {
      auto [r, g, b, a] = At(x, y);
      rows.push_back({Over(r, a), Over(g, a), Over(b, a), a});
    }
  }
  Picture picture(SDL_CreateRGBSurfaceWithFormatFrom(rows.data(), Width, Height, 32, Width * 4, SDL_PIXELFORMAT_RGBA32),
                  SDL_FreeSurface);
  return picture && IMG_SavePNG(picture.get(), png.c_str()) == 0;
}

Color Pixels::ColorAt(int x, int y) const {
  auto [r, g, b, a] = At(x, y);
  if (!a) return Color::Clear;
  return {float(r) / a, float(g) / a, float(b) / a, a / 255.0f};
}

Pixels Pixels::Halved() const {
  Pixels half(std::max(1, Width / 2), std::max(1, Height / 2));
  for (int y = 0; y < half.Height; ++y) {
    for (int x = 0; x < half.Width; ++x) {
      int right = std::min(2 * x + 1, Width - 1), top = std::min(2 * y + 1, Height - 1);
      const Pixel &a = At(2 * x, 2 * y), &b = At(right, 2 * y), &c = At(2 * x, top), &d = At(right, top);
      for (int i = 0; i < 4; ++i) half.At(x, y)[i] = std::uint8_t((a[i] + b[i] + c[i] + d[i] + 2) / 4);
    }
  }
  return half;
}

Pixels Pixels::Blurred(int spread, int samples) const {
  if (samples <= 0) return Pixels(Width, Height);

  std::vector<int> steps(samples);
  for (int i = 0; i < samples; ++i) {
    steps[i] = int(std::nearbyint(float(i) / float(samples) * float(spread))) - samples;
  }

  // The rows are averaged first and the columns after them. The result is the mean over a square.
  std::vector<std::array<float, 4>> across(Data.size());
  for (int y = 0; y < Height; ++y) {
    for (int x = 0; x < Width; ++x) {
      auto& sum = across[std::size_t(y) * Width + x];
      for (int step : steps) {
        const Pixel& pixel = At(std::clamp(x + step, 0, Width - 1), y);
        for (int i = 0; i < 4; ++i) sum[i] += pixel[i];
      }
    }
  }
  Pixels blurred(Width, Height);
  for (int y = 0; y < Height; ++y) {
    for (int x = 0; x < Width; ++x) {
      std::array<float, 4> sum{};
      for (int step : steps) {
        const auto& column = across[std::size_t(std::clamp(y + step, 0, Height - 1)) * Width + x];
        for (int i = 0; i < 4; ++i) sum[i] += column[i];
      }
      for (int i = 0; i < 4; ++i) blurred.At(x, y)[i] = std::uint8_t(std::lround(sum[i] / float(samples * samples)));
    }
  }
  return blurred;
}

}
