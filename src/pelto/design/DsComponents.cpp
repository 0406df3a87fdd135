/*
 * Translates presets into the styles that the platform draws: colours into tints, images into
 * sprites, solids into box styles and texts into text styles. Each method reads its values through
 * ComponentParameters, which loads the preset if need be. Brightness is applied on the way out, so
 * the cached preset stays as it was.
 */
#include "pelto/design/DsComponents.h"

#include "pelto/design/DsLogger.h"
#include "platform/ui/Icons.h"

namespace Pelto {

namespace {

ShadowStyle Shadow(const BoxShadowSettings& shadow) {
  // The vertical offset changes its sign: an OffsetY of 4 becomes -4 in the style.
  return {.Offset = {float(shadow.OffsetX), float(-shadow.OffsetY)},
          .Blur = float(shadow.Blur),
          .Paint = Color::Black.WithAlpha(shadow.Opacity)};
}

Lettering LettersOf(const TextComponentParameters& text) {
  auto letters = Lettering::Normal;
  // The array is indexed by the value of FontStyleCaps, so its order must match that enum.
  if (text.Caps)
    letters |= std::array{Lettering::LowerCase, Lettering::UpperCase, Lettering::SmallCaps}[int(*text.Caps)];
  if (text.Italic) letters |= Lettering::Italic;
  if (text.Underline) letters |= Lettering::Underline;
  if (text.StrikeThrough) letters |= Lettering::Strike;
  return letters;
}

// Takes the icon by value, so the sprite that others share isn't changed. Size and padding shrink
// by the same margins: with 4 on each side, a width of 64 becomes 56 and a left padding of 2
// becomes -2.
Sprite::Ref Overlapping(Sprite icon, const Margins& by) {
  icon.Size = icon.Size - Vec2{by.Left + by.Right, by.Top + by.Bottom};
  auto& empty = icon.Padding;
  empty = {empty.Left - by.Left, empty.Bottom - by.Bottom, empty.Right - by.Right, empty.Top - by.Top};
  return std::make_shared<Sprite>(std::move(icon));
}

}

Color Brightened(const Color& color, float by) {
  // The sign chooses the direction and the size is capped at 1: -0.3 goes 30% of the way to black,
  // and 1.5 gives plain white.
  float part = std::min(std::abs(by), 1.0f);
  return Lerp(color, by < 0 ? Color::Black : Color::White, part);
}

Color DsColorComponent::GetColor() const { return Brightened(ComponentParameters().Color1, Brightness); }

Tint DsColorComponent::GetColors() const {
  auto colors = ComponentParameters().GetColors();
  // Each corner is changed by itself, so a gradient remains a gradient.
  for (auto& corner : colors) corner = Brightened(corner, Brightness);
  return colors;
}

Sprite::Ref DsImageComponent::GetSprite() const {
  // No name means no icon, which isn't logged as a mistake.
  if (selectedId_.empty()) return {};
  auto& instead = ComponentParameters().OverrideSprite;
  auto& name = instead.empty() ? selectedId_ : instead;
  if (!Icons::Has(name)) DsLogger::Unknown("icon", name);
  auto icon = Icons::Get(name);
  auto& margin = ComponentParameters().Margin;
  // Without margins the shared sprite is returned as it is, which avoids a copy.
  return margin == Margins() ? icon : Overlapping(*icon, margin);
}

BoxStyle DsSolidComponent::Style(const DsColorComponent& fill, const DsColorComponent& outline) const {
  auto& solid = ComponentParameters();
  auto& radius = solid.Radius;
  auto& edge = solid.Outline;
  // The radii are reordered to start at the lower left and go clockwise, like the corners of a
  // tint. Fill and outline colours come from the arguments, not from the names in the preset, so a
  // control can pass the colours of its state.
  BoxStyle style{
      .Radius = {float(radius.BottomLeft), float(radius.TopLeft), float(radius.TopRight), float(radius.BottomRight)},
      .Fill = fill.GetColors(),
      .Border = {.Width = float(edge.Thickness),
                 .Paint = outline.GetColors(),
                 .Outside = edge.OutlineAlignmentOffset,
                 .Offset = {edge.OffsetX, -edge.OffsetY},
                 .Behind = edge.SendToBack},
      .Shadow = Shadow(solid.OuterShadow),
      .InnerShadow = Shadow(solid.InnerShadow)};
  // The lip takes its colour straight from the preset, whatever fill and outline were passed.
  if (solid.Lip.Height > 0) style.Lip = {float(solid.Lip.Height), DsColorComponent(solid.Lip.Color).GetColor()};
  return style;
}

// Sets the font, size range and spacing but not the colour, so Color, Emphasis and Material have
// no effect through this call.
void DsTextComponent::ApplyTo(TextStyle& style) const {
  auto& text = ComponentParameters();
  style.Font = text.FontAsset;
  style.Weight = text.Weight;
  style.Letters = LettersOf(text);
  style.AutoSize = true;
  style.MinSize = text.MinSize;
  style.MaxSize = text.MaxSize;
  style.CharacterSpacing = text.CharacterSpacing;
  style.WordSpacing = text.WordSpacing;
  style.LineSpacing = text.LineSpacing;
  style.ParagraphSpacing = text.ParagraphSpacing;
}

}
