#pragma once
#include <optional>
#include <string>

#include "pelto/Pelto.h"
#include "platform/draw/Styles.h"
#include "platform/layout/LayoutGroup.h"

// The parameters of the four kinds of presets. Colours are given by the name of a colour preset.
namespace Pelto {

enum class Orientation { Simple = 0, Vertical = 1, Horizontal = 2, FourCorners = 3 };

struct ColorComponentParameters {
  Color Color1 = Color::White, Color2 = Color::White, Color3 = Color::White, Color4 = Color::White;
  // Vertical gradients run upwards, horizontal ones to the right. Four colours go clockwise from the upper left corner.
  Pelto::Orientation Orientation = Orientation::Simple;

  Tint GetColors() const;
  bool operator==(const ColorComponentParameters&) const = default;
};

struct ImageComponentParameters {
  std::string OverrideSprite;  // shown in place of the icon that the preset is named after
  std::string Color;           // for icons without colours of their own
  Margins Margin;              // how far the icon reaches beyond its place, in the icon's pixels

  bool operator==(const ImageComponentParameters&) const = default;
};

struct BorderSettings {
  int TopLeft = 0, TopRight = 0, BottomLeft = 0, BottomRight = 0;

  bool operator==(const BorderSettings&) const = default;
};

struct OutlineSettings {
  int Thickness = 0;
  std::string Color = "line";
  float OutlineAlignmentOffset = 0;  // the part of the outline that lies outside the edge
  float OffsetX = 0, OffsetY = 0;
  bool SendToBack = false;

  bool operator==(const OutlineSettings&) const = default;
};

struct LipSettings {
  int Height = 0;
  std::string Color = "lip";

  bool operator==(const LipSettings&) const = default;
};

struct BoxShadowSettings {
  int OffsetX = 0, OffsetY = 0, Blur = 0;
  float Opacity = 0;

  bool operator==(const BoxShadowSettings&) const = default;
};

struct SolidComponentParameters {
  std::string Fill = "card";
  BorderSettings Radius;
  OutlineSettings Outline;
  LipSettings Lip;
  BoxShadowSettings OuterShadow, InnerShadow;
  Margins RectOffset;  // how far the box reaches beyond its rectangle

  bool operator==(const SolidComponentParameters&) const = default;
};

enum class FontStyleCaps { LowerCase = 0, UpperCase = 1, SmallCap = 2 };

struct TextComponentParameters {
  float MinSize = 15, MaxSize = 21;  // a text gets the largest size in this range that fits
  int Weight = 600;
  std::string Color = "ink";
  float Emphasis = 1;  // the opacity of the ink that the text inherits from a control
  float CharacterSpacing = 0, WordSpacing = 0, ParagraphSpacing = 0, LineSpacing = 0;
  bool Underline = false, StrikeThrough = false, Italic = false;
  std::optional<FontStyleCaps> Caps;
  std::string FontAsset = "Manrope";
  std::string Material;  // a shader that colours the letters

  bool operator==(const TextComponentParameters&) const = default;
};

// Values that can't be interpolated keep those of `from`.
ColorComponentParameters Blend(const ColorComponentParameters& from, const ColorComponentParameters& to, float part);
SolidComponentParameters Blend(const SolidComponentParameters& from, const SolidComponentParameters& to, float part);
TextComponentParameters Blend(const TextComponentParameters& from, const TextComponentParameters& to, float part);

}
