/*
 * Draws a box as up to four quads, from back to front: shadow, a border that lies behind, face,
 * inner shadow, or a border in front at the end. The helpers take the same shape by value, so
 * their changes don't reach one another. A plain border travels in the face's quad, and RingOf
 * handles the others.
 */
#include "platform/draw/gpu/Work.h"

namespace Platform {

namespace {

bool Seen(const Tint& tint) {
  return std::ranges::any_of(tint, [](const Color& color) { return color.A > 0; });
}

// A plain border is drawn together with the fill. Any other border is drawn separately.
bool IsPlain(const BorderStyle& border) {
  bool oneColor = std::ranges::all_of(border.Paint, [&](const Color& color) { return color == border.Paint[0]; });
  return oneColor && border.Outside == 0 && border.Offset == Vec2{} && !border.Behind;
}

class Ruler {
public:
  Ruler(const Matrix& place, bool whole) : Stretch(place.Stretch()), whole_(whole) {}

  float operator()(float units) const {
    float pixels = units * Stretch;
    // Rounding keeps widths to whole pixels, but thin lines keep their fraction. With a Stretch of
    // 1.5, 3 units become 4.5 and then 5 pixels, while 0.5 units stay at 0.75.
    return whole_ && pixels > 1 ? std::round(pixels) : pixels;
  }
  const float Stretch;

private:
  const bool whole_;
};

Quad ShadowOf(Quad quad, const ShadowStyle& style, const Ruler& pixels, float alpha) {
  quad.Set(Drawn::Shadow);
  quad.Move(style.Offset * pixels.Stretch);
  quad.Widths.Y = style.Blur * pixels.Stretch;
  quad.Paint = Pack(Tint(style.Paint), alpha);
  return quad;
}

Quad InnerShadowOf(Quad quad, const ShadowStyle& style, const Ruler& pixels, float alpha) {
  quad.Set(Drawn::Inner);
  // The quad has to stay over the box, so the offset is passed along in Extra instead of moving it
  // as ShadowOf does.
  quad.Extra = {style.Offset.X * pixels.Stretch, style.Offset.Y * pixels.Stretch, 0, 0};
  quad.Widths.Y = style.Blur * pixels.Stretch;
  quad.Paint = Pack(Tint(style.Paint), alpha);
  return quad;
}

Quad RingOf(Quad quad, const BorderStyle& style, const Ruler& pixels, float alpha, bool filled) {
  quad.Set(filled ? Drawn::Box : Drawn::Ring);
  quad.Move(style.Offset * pixels.Stretch);
  float width = pixels(style.Width);
  // Outside is a share of the width: a border of 4 pixels with 0.5 grows the shape by 2.
  quad.Grow(width * style.Outside);
  if (!filled) quad.Widths.X = width;
  quad.Paint = Pack(style.Paint, alpha);
  return quad;
}

Quad FaceOf(Quad quad, const BoxStyle& style, const Ruler& pixels, float alpha) {
  quad.Set(Drawn::Box);
  quad.Paint = Pack(style.Fill, alpha);
  if (IsPlain(style.Border)) {
    quad.Widths.X = pixels(style.Border.Width);
    quad.Second = Pack(style.Border.Paint[0], alpha);
  }
  quad.Extra[0] = pixels(style.Lip.Height);
  quad.Third = Pack(style.Lip.Paint, alpha);
  return quad;
}

}

void Painter::Box(const Matrix& place, const Rect& area, const BoxStyle& style) {
  // Turned or gliding boxes keep exact widths, as rounding would make them jump while they move.
  Ruler pixels(place, place.Upright() && !state_.Glides);
  Quad shape = work_->At(place, area, state_);
  shape.Round(style.Radius, pixels.Stretch);

  auto add = [&](const Quad& quad) { work_->Pen.Add(quad, nullptr, state_.Clip); };
  // Leaving out plain borders here keeps them from being drawn twice, since FaceOf includes them.
  bool ring = style.Border.Width > 0 && !IsPlain(style.Border) && Seen(style.Border.Paint);

  if (style.Shadow.Paint.A > 0) add(ShadowOf(shape, style.Shadow, pixels, state_.Alpha));
  // A border behind a fill is drawn without a hole, because a gap would show where the border is offset.
  bool filled = Seen(style.Fill);
  if (ring && style.Border.Behind) add(RingOf(shape, style.Border, pixels, state_.Alpha, filled));
  // A plain border or a lip needs the face even where the fill is clear.
  if (filled || style.Border.Width > 0 || style.Lip.Height > 0) add(FaceOf(shape, style, pixels, state_.Alpha));
  if (style.InnerShadow.Paint.A > 0) add(InnerShadowOf(shape, style.InnerShadow, pixels, state_.Alpha));
  if (ring && !style.Border.Behind) add(RingOf(shape, style.Border, pixels, state_.Alpha, false));
}

}
