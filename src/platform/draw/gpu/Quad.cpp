/*
 * Turns a rectangle under a matrix into a centre, half sizes and two axes of length 1, in pixels.
 * At or Sharp makes the quad, then Round, Grow and CropTo change it; Round needs the half sizes
 * that those two set. Reach gives the area that may be touched, for tests before drawing.
 */
#include "platform/draw/gpu/Quad.h"

namespace Platform {

Packed Pack(const Color& color, float alpha) {
  // With alpha 0.5, opaque {1, 0.5, 0} gives the bytes 128, 64, 0 and 128, packed as 0x80004080.
  float a = std::clamp(color.A * alpha, 0.0f, 1.0f);
  auto byte = [](float part) { return Packed(std::clamp(part, 0.0f, 1.0f) * 255 + 0.5f); };
  return byte(color.R * a) | byte(color.G * a) << 8 | byte(color.B * a) << 16 | byte(a) << 24;
}

std::array<Packed, 4> Pack(const Tint& tint, float alpha) {
  Packed first = Pack(tint[0], alpha);
  if (tint[1] == tint[0] && tint[2] == tint[0] && tint[3] == tint[0]) return {first, first, first, first};
  return {first, Pack(tint[1], alpha), Pack(tint[2], alpha), Pack(tint[3], alpha)};
}

Quad Quad::At(const Matrix& place, const Rect& area) {
  Vec2 x{place.A, place.B}, y{place.C, place.D};
  float wide = x.Length(), high = y.Length();
  Quad quad;
  quad.Center = place * area.Center();
  quad.Half = {area.Width * wide / 2, area.Height * high / 2};
  // If a side has shrunk to nothing, the default axis stays and nothing is divided by 0.
  if (wide > 0) quad.AxisX = x / wide;
  if (high > 0) quad.AxisY = y / high;
  return quad;
}

Quad Quad::Sharp(const Matrix& place, const Rect& area) {
  Quad quad = At(place, area);
  if (!quad.Upright()) return quad;

  Vec2 low = quad.Center - quad.Half, high = quad.Center + quad.Half;
  Vec2 start{std::round(low.X), std::round(low.Y)};
  // A line from 3.2 to 3.4 rounds to 3 at both ends, so its end moves to 4 and it keeps one pixel.
  Vec2 end{std::max(std::round(high.X), start.X + 1), std::max(std::round(high.Y), start.Y + 1)};
  quad.Center = (start + end) / 2;
  quad.Half = (end - start) / 2;
  return quad;
}

void Quad::Round(const PerCorner<float>& radius, float stretch) {
  float most = std::min(Half.X, Half.Y);
  for (int i = 0; i < 4; ++i) Radii[i] = std::clamp(radius[i] * stretch, 0.0f, most);
}

void Quad::Grow(float by) {
  Half += {by, by};
  for (float& radius : Radii) radius = radius > 0 ? std::max(0.0f, radius + by) : 0;
}

void Quad::CropTo(const Rect& area) {
  auto whole = [](float at) { return std::int16_t(std::clamp(std::round(at), 0.0f, 32767.0f)); };
  Crop = {whole(area.X), whole(area.Y), whole(area.Max().X), whole(area.Max().Y)};
}

Rect Quad::Reach() const {
  // One spare pixel on each side, plus the blur of a shadow or the lip of a box.
  float room = 1 + (Kind() == Drawn::Shadow ? Widths.Y : Kind() == Drawn::Box ? Extra[0] : 0);
  Vec2 half = Half + Vec2{room, room};
  Vec2 around{std::abs(AxisX.X) * half.X + std::abs(AxisY.X) * half.Y,
              std::abs(AxisX.Y) * half.X + std::abs(AxisY.Y) * half.Y};
  return Rect::Between(Center - around, Center + around);
}

}
