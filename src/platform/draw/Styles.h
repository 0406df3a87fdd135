#pragma once
#include <array>

#include "platform/geometry/Color.h"
#include "platform/geometry/Geometry.h"

namespace Platform {

// A value for each corner: lower left, upper left, upper right, lower right.
template <class T>
struct PerCorner : std::array<T, 4> {
  constexpr PerCorner(T all) : std::array<T, 4>{all, all, all, all} {}
  constexpr PerCorner(T a, T b, T c, T d) : std::array<T, 4>{a, b, c, d} {}

  static constexpr PerCorner Upwards(T bottom, T top) { return {bottom, top, top, bottom}; }
  static constexpr PerCorner Rightwards(T left, T right) { return {left, left, right, right}; }
};

using Tint = PerCorner<Color>;

struct BorderStyle {
  float Width = 0;
  Tint Paint = Color::Clear;
  float Outside = 0;  // the part of the width that lies outside the edge
  Vec2 Offset{};
  bool Behind = false;  // the border is drawn under the fill
};

// A darker edge below a shape, which shows that it can be pressed.
struct LipStyle {
  float Height = 0;
  Color Paint = Color::Clear;
};

struct ShadowStyle {
  Vec2 Offset{};
  float Blur = 0;
  Color Paint = Color::Clear;
};

struct BoxStyle {
  PerCorner<float> Radius = 0;
  Tint Fill = Color::Clear;
  BorderStyle Border{};
  LipStyle Lip{};
  ShadowStyle Shadow{};
  ShadowStyle InnerShadow{};
};

enum class PictureType { Simple, Sliced, Tiled, Filled };
enum class FillWay { Rightwards, Leftwards, Upwards, Downwards, Clockwise, Counterclockwise };

struct PictureStyle {
  Tint Paint = Color::White;
  PictureType Type = PictureType::Simple;
  PerCorner<float> Radius = 0;  // for simple pictures only
  Edges ExtraSpace;             // for simple pictures only: room for a material that reaches beyond the picture

  float Scale = 1;     // units for each pixel of borders and tiles
  bool Center = true;  // a sliced picture shows its middle part, too

  FillWay Way = FillWay::Clockwise;
  float Amount = 1;
  float From = 0;  // degrees, clockwise from the top

  // Further tints for materials that give each colour channel its own.
  Color Second = Color::White, Third = Color::White;
};

}
