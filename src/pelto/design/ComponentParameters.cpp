/*
 * Turns colour parameters into a four-corner tint and computes the steps between two presets. Each
 * public Blend treats its fields one by one: numbers move from `from` to `to` by `part`, while
 * names and switches are copied whole. The small overloads at the top do the arithmetic for the
 * larger ones.
 */
#include "pelto/design/ComponentParameters.h"

namespace Pelto {

namespace {

// Rounds to the nearest whole number, and halves to the even one in the default rounding mode:
// from 0 to 5 at 0.5 gives 2, from 0 to 3 gives 2 as well.
int Blend(int from, int to, float part) { return int(std::nearbyint(std::lerp(float(from), float(to), part))); }
float Blend(float from, float to, float part) { return std::lerp(from, to, part); }

BoxShadowSettings Blend(const BoxShadowSettings& from, const BoxShadowSettings& to, float part) {
  return {Blend(from.OffsetX, to.OffsetX, part), Blend(from.OffsetY, to.OffsetY, part), Blend(from.Blur, to.Blur, part),
          Blend(from.Opacity, to.Opacity, part)};
}

}

Tint ColorComponentParameters::GetColors() const {
  switch (Orientation) {
    case Orientation::Vertical: return Tint::Upwards(Color1, Color2);
    case Orientation::Horizontal: return Tint::Rightwards(Color1, Color2);
    // A tint starts at the lower left corner and goes clockwise, whereas Color1 is the upper left.
    // That is why Color4 comes first.
    case Orientation::FourCorners: return {Color4, Color1, Color2, Color3};
    default: return Color1;
  }
}

ColorComponentParameters Blend(const ColorComponentParameters& from, const ColorComponentParameters& to, float part) {
  // Both sides are expanded to four corners first, so a plain colour can blend with a gradient, or
  // a vertical gradient with a horizontal one.
  auto a = from.GetColors(), b = to.GetColors();
  auto corner = [&](int i) { return Lerp(a[i], b[i], part); };
  // Undoes the order used in GetColors: corner 1 is the upper left, so it becomes Color1, and
  // corner 0 becomes Color4.
  return {corner(1), corner(2), corner(3), corner(0), Orientation::FourCorners};
}

SolidComponentParameters Blend(const SolidComponentParameters& from, const SolidComponentParameters& to, float part) {
  auto now = from;
  // If only one side has an outline, the outline keeps that side's colour while it appears or disappears.
  if (from.Outline.Thickness == 0) now.Outline = to.Outline;
  // Likewise for the lip. Its height is replaced below and still grows from zero: towards 8 at
  // 0.25 it is 2.
  if (from.Lip.Height == 0) now.Lip = to.Lip;

  now.Radius = {Blend(from.Radius.TopLeft, to.Radius.TopLeft, part),
                Blend(from.Radius.TopRight, to.Radius.TopRight, part),
                Blend(from.Radius.BottomLeft, to.Radius.BottomLeft, part),
                Blend(from.Radius.BottomRight, to.Radius.BottomRight, part)};
  now.Outline.Thickness = Blend(from.Outline.Thickness, to.Outline.Thickness, part);
  now.Outline.OutlineAlignmentOffset =
      Blend(from.Outline.OutlineAlignmentOffset, to.Outline.OutlineAlignmentOffset, part);
  now.Outline.OffsetX = Blend(from.Outline.OffsetX, to.Outline.OffsetX, part);
  now.Outline.OffsetY = Blend(from.Outline.OffsetY, to.Outline.OffsetY, part);
  now.Lip.Height = Blend(from.Lip.Height, to.Lip.Height, part);
  now.OuterShadow = Blend(from.OuterShadow, to.OuterShadow, part);
  now.InnerShadow = Blend(from.InnerShadow, to.InnerShadow, part);
  for (auto side : {&Margins::Left, &Margins::Right, &Margins::Top, &Margins::Bottom})
    now.RectOffset.*side = Blend(from.RectOffset.*side, to.RectOffset.*side, part);
  return now;
}

TextComponentParameters Blend(const TextComponentParameters& from, const TextComponentParameters& to, float part) {
  auto now = from;
  // The list works only while these members share one type, so an int such as Weight can't be
  // added to it.
  for (auto field : {&TextComponentParameters::MinSize, &TextComponentParameters::MaxSize,
                     &TextComponentParameters::CharacterSpacing, &TextComponentParameters::WordSpacing,
                     &TextComponentParameters::ParagraphSpacing, &TextComponentParameters::LineSpacing})
    now.*field = Blend(from.*field, to.*field, part);
  return now;
}

}
