#include "platform/draw/gpu/Work.h"

namespace Platform {

namespace {

// Returns the visible part of a partly filled rectangle: nothing of it for 0, all of it for 1.
Rect Cut(Rect area, FillWay way, float part) {
  Vec2 kept = area.Size() * part;
  if (way == FillWay::Leftwards) area.X += area.Width - kept.X;
  if (way == FillWay::Downwards) area.Y += area.Height - kept.Y;
  if (way == FillWay::Leftwards || way == FillWay::Rightwards) area.Width = kept.X;
  if (way == FillWay::Upwards || way == FillWay::Downwards) area.Height = kept.Y;
  return area;
}

bool Turns(FillWay way) { return way == FillWay::Clockwise || way == FillWay::Counterclockwise; }

Rect Inner(const Rect& area, const Edges& edges, Vec2 unit) {
  return {area.X + edges.Left * unit.X, area.Y + edges.Bottom * unit.Y,
          area.Width - (edges.Left + edges.Right) * unit.X, area.Height - (edges.Bottom + edges.Top) * unit.Y};
}

// Returns the factor by which two opposite borders shrink if they are wider than the picture.
float Shrink(float first, float second, float room) { return std::min(1.0f, room / std::max(first + second, 1e-6f)); }

void Slice(Quad& quad, const Edges& border, float zoom, Vec2 texelsPerPixel) {
  float x = zoom * Shrink(border.Left * zoom, border.Right * zoom, quad.Half.X * 2);
  float y = zoom * Shrink(border.Bottom * zoom, border.Top * zoom, quad.Half.Y * 2);
  quad.Extra = {border.Left * x, border.Bottom * y, border.Right * x, border.Top * y};
  quad.Widths = Vec2{x, y} / texelsPerPixel;
}

constexpr std::uint16_t TwoTriangles[] = {0, 1, 2, 2, 3, 0};

std::array<MeshPoint, 4> Spread(const Quad& quad, const Edges& space, float stretch) {
  Vec2 low = -quad.Half - Vec2{space.Left, space.Bottom} * stretch;
  Vec2 high = quad.Half + Vec2{space.Right, space.Top} * stretch;
  std::array<MeshPoint, 4> points;
  for (std::size_t i = 0; i < 4; i++) {
    Vec2 spot{i > 1 ? 1.0f : 0, i == 1 || i == 2 ? 1.0f : 0}, at = low + (high - low) * spot;
    points[i] = {.Position = quad.Center + quad.AxisX * at.X + quad.AxisY * at.Y,
                 .Uv = (at / quad.Half + Vec2{1, 1}) / 2,
                 .Spot = spot,
                 .Extra = {},
                 .Paint = {quad.Paint[i], quad.Second, quad.Third}};
  }
  return points;
}

}

void Painter::Picture(const Matrix& place, const Rect& area, const Sprite& sprite, const PictureStyle& style) {
  PictureType type = style.Type;
  bool bordered = sprite.Border != Edges{};
  if (type == PictureType::Sliced && !bordered) type = PictureType::Simple;

  float amount = type == PictureType::Filled ? std::clamp(style.Amount, 0.0f, 1.0f) : 1;
  if (!(amount > 0) || area.Empty()) return;

  bool stretched = type == PictureType::Simple || type == PictureType::Filled;
  float zoom = style.Scale * place.Stretch();
  Vec2 unit = stretched ? area.Size() / sprite.Size : Vec2{style.Scale, style.Scale};
  Rect seen = Inner(area, sprite.Padding, unit);
  Quad quad = work_->At(place, seen, state_);
  Patch patch = work_->Find(sprite, stretched ? quad.Half * 2 : sprite.Size * zoom);
  if (!patch.Sheet) return;

  quad.Set(Drawn::Picture, patch.Page);
  quad.Paint = Pack(style.Paint, state_.Alpha);
  quad.Second = Pack(style.Second, state_.Alpha);
  quad.Third = Pack(style.Third, state_.Alpha);
  if (type == PictureType::Simple && style.ExtraSpace != Edges{})
    return work_->Pen.Add(Spread(quad, style.ExtraSpace, place.Stretch()), TwoTriangles, patch, state_.Clip);

  quad.Round(style.Radius, place.Stretch());
  if (type == PictureType::Sliced) {
    quad.Set(style.Center ? Drawn::Sliced : Drawn::Frame, patch.Page);
    Slice(quad, sprite.Border, zoom, patch.Area.Size() / sprite.Size);
  }
  if (type == PictureType::Tiled) {
    quad.Set(Drawn::Tiled, patch.Page);
    quad.Extra = {sprite.Size.X * zoom, sprite.Size.Y * zoom, 0, 0};
  }
  if (type == PictureType::Filled && Turns(style.Way)) {
    quad.Set(Drawn::Sector, patch.Page);
    float from = style.From / 360;
    quad.Extra = {style.Way == FillWay::Clockwise ? from : from - amount, amount, 0, 0};
  } else if (type == PictureType::Filled) {
    Quad part = work_->At(place, Cut(seen, style.Way, amount), state_);
    quad.Center = part.Center;
    quad.Half = part.Half;
    patch.Area = Cut(patch.Area, style.Way, amount);
  }
  Vec2 low = patch.Area.Min(), high = patch.Area.Max();
  quad.Area = {low.X, low.Y, high.X, high.Y};
  work_->Pen.Add(quad, patch.Sheet, state_.Clip);
}

}
