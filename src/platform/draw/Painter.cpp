#include "platform/draw/Painter.h"

#include "platform/draw/gpu/Artwork.h"
#include "platform/draw/gpu/Batch.h"
#include "platform/draw/gpu/GlyphStore.h"

namespace Platform {

namespace {

// Where something is, in pixels. What stands upright begins and ends with whole ones, so that its edges are sharp.
Quad Lay(const Matrix& place, const Rect& area) {
  Quad quad;
  if (place.Upright()) {
    Vec2 low = place * area.Min(), high = place * area.Max();
    Vec2 start{std::round(low.X), std::round(low.Y)};
    Vec2 end{std::max(std::round(high.X), start.X + 1), std::max(std::round(high.Y), start.Y + 1)};
    quad.Center = (start + end) / 2;
    quad.Half = (end - start) / 2;
    return quad;
  }
  Vec2 x{place.A, place.B}, y{place.C, place.D};
  float wide = x.Length(), high = y.Length();
  quad.Center = place * area.Center();
  quad.Half = {area.Width * wide / 2, area.Height * high / 2};
  if (wide > 0) quad.AxisX = x / wide;
  if (high > 0) quad.AxisY = y / high;
  return quad;
}

std::array<float, 4> Radii(const PerCorner<float>& radius, float stretch, Vec2 half) {
  std::array<float, 4> radii;
  for (int i = 0; i < 4; ++i) radii[i] = std::clamp(radius[i] * stretch, 0.0f, std::min(half.X, half.Y));
  return radii;
}

std::array<Packed, 4> Pack(const Tint& tint, float alpha) {
  Packed first = Pack(tint[0], alpha);
  if (tint[1] == tint[0] && tint[2] == tint[0] && tint[3] == tint[0]) return {first, first, first, first};
  return {first, Pack(tint[1], alpha), Pack(tint[2], alpha), Pack(tint[3], alpha)};
}

bool Visible(const Tint& tint) {
  return std::ranges::any_of(tint, [](const Color& color) { return color.A > 0; });
}

bool OneColor(const Tint& tint) {
  return std::ranges::all_of(tint, [&](const Color& color) { return color == tint[0]; });
}

std::array<float, 4> Ends(const Rect& area) { return {area.X, area.Y, area.Max().X, area.Max().Y}; }

}

struct Painter::Work {
  struct Frame {
    const Texture* Target;
    Vec2 Size;
    State Before;
  };

  explicit Work(Screen& screen) : Window(screen), Pen(Pictures) {}

  Screen& Window;
  Atlas Pictures;
  GlyphStore Letters;
  Batch Pen;
  std::vector<Frame> Frames;
  DrawCount Last;
  bool Settled = true;
};

Painter::Painter(Screen& screen) : Does(std::make_unique<Work>(screen)) {}
Painter::~Painter() = default;

void Painter::Begin(const Color& ground) { Begin(nullptr, Does->Window.Size(), ground); }

void Painter::Begin(Surface& surface, const Color& ground) {
  Begin(surface.Target.get(), {float(surface.Width()), float(surface.Height())}, ground);
}

void Painter::Begin(const Texture* target, Vec2 size, const Color& ground) {
  if (Does->Frames.empty()) {
    Does->Pictures.NextFrame();
    Does->Pen.Clips.Clear();
    Does->Pen.Calls = Does->Pen.Items = 0;
    Does->Settled = true;
  }
  Does->Frames.push_back({target, size, Now});
  Change({});
  Does->Pen.Aim(target, size);
  Does->Pen.Clear(ground);
}

void Painter::End() {
  auto frame = Does->Frames.back();
  Does->Frames.pop_back();
  Does->Pen.Flush();
  Change(frame.Before);
  if (Does->Frames.empty()) {
    Does->Last = {Does->Pen.Calls, Does->Pen.Items};
  } else {
    Does->Pen.Aim(Does->Frames.back().Target, Does->Frames.back().Size);
  }
}

void Painter::Box(const Matrix& place, const Rect& area, const BoxStyle& style) {
  float stretch = place.Stretch();
  auto length = [&](float units) {
    float pixels = units * stretch;
    return place.Upright() && pixels > 1 ? std::round(pixels) : pixels;
  };
  Quad face = Lay(place, area);
  face.Shape = Radii(style.Radius, stretch, face.Half);

  auto shadow = [&](const ShadowStyle& cast, Drawn kind) {
    if (cast.Paint.A <= 0) return;
    Quad quad = face;
    quad.Set(kind);
    quad.Widths.Y = cast.Blur * stretch;
    quad.Paint = Pack(Tint(cast.Paint), Now.Alpha);
    Vec2 offset = cast.Offset * stretch;
    if (kind == Drawn::InnerShadow)
      quad.Area = {offset.X, offset.Y, 0, 0};
    else
      quad.Center += quad.AxisX * offset.X + quad.AxisY * offset.Y;
    Does->Pen.Add(quad, nullptr, Now.Clip);
  };

  const BorderStyle& border = style.Border;
  float width = border.Paint[0].A > 0 || Visible(border.Paint) ? length(border.Width) : 0;
  bool apart =
      width > 0 && (border.Outside != 0 || border.Offset != Vec2{} || border.Behind || !OneColor(border.Paint));
  auto ring = [&] {
    Quad quad = face;
    float outside = width * border.Outside;
    quad.Half += Vec2{outside, outside};
    for (float& radius : quad.Shape) radius = radius > 0 ? radius + outside : 0;
    quad.Center += (quad.AxisX * border.Offset.X + quad.AxisY * border.Offset.Y) * stretch;
    quad.Set(Drawn::Ring);
    quad.Widths.X = width;
    quad.Paint = Pack(border.Paint, Now.Alpha);
    Does->Pen.Add(quad, nullptr, Now.Clip);
  };

  shadow(style.Shadow, Drawn::Shadow);
  if (apart && border.Behind) ring();

  face.Set(Drawn::Box);
  face.Paint = Pack(style.Fill, Now.Alpha);
  if (width > 0 && !apart) {
    face.Second = Pack(border.Paint[0], Now.Alpha);
    face.Widths.X = width;
  }
  if (style.Lip.Height > 0) {
    face.Third = Pack(style.Lip.Paint, Now.Alpha);
    face.Area[0] = length(style.Lip.Height);
  }
  Does->Pen.Add(face, nullptr, Now.Clip);
  shadow(style.InnerShadow, Drawn::InnerShadow);
  if (apart && !border.Behind) ring();
}

void Painter::Picture(const Matrix& place, const Rect& area, const Sprite& sprite, const PictureStyle& style) {
  (void)style;
  Quad quad = Lay(place, area);
  Patch patch = sprite.Art->Show(Does->Pictures, quad.Half * 2);
  if (!patch.Sheet) return;
  Does->Settled &= patch.Exact;
  quad.Set(Drawn::Picture, patch.Page);
  quad.Area = Ends(patch.Area);
  quad.Paint = Pack(style.Paint, Now.Alpha);
  Does->Pen.Add(quad, patch.Sheet, Now.Clip);
}

void Painter::Glyphs(const Matrix& place, std::span<const PlacedGlyph> glyphs, const Color& color) {
  Glyphs(place, glyphs, std::span(&color, 1));
}

void Painter::Glyphs(const Matrix& place, std::span<const PlacedGlyph> glyphs, std::span<const Color> colors) {
  if (glyphs.empty() || colors.empty()) return;
  float stretch = place.Stretch();
  if (stretch <= 0) return;

  Quad quad;
  if (!place.Upright()) {
    quad.AxisX = Vec2{place.A, place.B} / Vec2{place.A, place.B}.Length();
    quad.AxisY = Vec2{place.C, place.D} / Vec2{place.C, place.D}.Length();
  }
  const Face* face = nullptr;
  float size = 0;
  std::optional<GlyphStore::Choice> sheet;
  for (std::size_t i = 0; i < glyphs.size(); ++i) {
    const PlacedGlyph& placed = glyphs[i];
    if (placed.Font != face || placed.Size != size) {
      face = placed.Font;
      size = placed.Size;
      sheet.emplace(Does->Letters.SheetFor(*face, size * stretch, Does->Pictures.Frame()));
      Does->Settled &= sheet->Exact;
    }
    if (i == 0 || colors.size() > 1) quad.Paint = Pack(Tint(colors[std::min(i, colors.size() - 1)]), Now.Alpha);

    Vec2 pen = place * placed.Pen;
    float zoom = size * stretch / sheet->Size;
    bool still = place.Upright() && sheet->Exact;
    int version = 0;
    if (still) {
      int versions = GlyphSheet::VersionsAt(sheet->Size);
      float across = std::floor(pen.X * versions + 0.5f) / versions;
      version = int((across - std::floor(across)) * versions);
      pen = {std::floor(across), std::round(pen.Y)};
      zoom = 1;
    }
    const Glyph* glyph = sheet->Best.Find(Does->Pictures, *face, sheet->Size, placed.Index, version);
    if (!glyph) continue;

    Vec2 center = glyph->Box.Center() * zoom;
    const Region& at = glyph->Place;
    quad.Center = pen + quad.AxisX * center.X + quad.AxisY * center.Y;
    quad.Half = glyph->Box.Size() * (zoom / 2);
    quad.Area = {float(at.X), float(at.Y), float(at.X + at.Width), float(at.Y + at.Height)};
    quad.Set(Drawn::Glyph, at.Page);
    Does->Pen.Add(quad, &Does->Pictures.Pages(), Now.Clip);
  }
}

void Painter::Line(const Matrix& place, Vec2 from, Vec2 to, float width, const Color& color) {
  Line(place, from, to, width, color, color);
}

void Painter::Line(const Matrix& place, Vec2 from, Vec2 to, float width, const Color& start, const Color& end) {
  Vec2 a = place * from, b = place * to;
  float half = width * place.Stretch() / 2, length = (b - a).Length();
  Quad quad;
  if (length > 0) quad.AxisX = (b - a) / length;
  quad.AxisY = {-quad.AxisX.Y, quad.AxisX.X};
  quad.Center = (a + b) / 2;
  quad.Half = {length / 2 + half, half};
  quad.Shape = {half, half, half, half};
  quad.Set(Drawn::Box);
  quad.Paint = Pack(Tint::Rightwards(start, end), Now.Alpha);
  Does->Pen.Add(quad, nullptr, Now.Clip);
}

void Painter::Triangles(const Matrix& place, std::span<const Vertex> points, std::span<const std::uint16_t> corners,
                        const Sprite* sprite) {
  std::vector<MeshPoint> mesh;
  mesh.reserve(points.size());
  for (const Vertex& point : points) {
    mesh.push_back({place * point.Position, point.Uv, point.Spot, point.Extra, {}});
    for (int i = 0; i < 3; ++i) mesh.back().Paint[i] = Pack(point.Paint[i], Now.Alpha);
  }
  Patch patch = sprite ? sprite->Art->Show(Does->Pictures, sprite->Size) : Patch{};
  Does->Pen.Add(mesh, corners, patch.Sheet, patch.Page, patch.Area, Now.Clip);
}

Painter::Scope Painter::Clip(const Matrix& place, const Rect& area, PerCorner<float> radius) {
  Scope scope(*this);
  Now.Clip = Does->Pen.Clips.Add(Now.Clip, place, area, radius);
  return scope;
}

Painter::Scope Painter::Fade(float alpha) {
  Scope scope(*this);
  Now.Alpha *= alpha;
  return scope;
}

Painter::Scope Painter::With(const Material& look) {
  Scope scope(*this);
  State next = Now;
  next.Look = &look;
  Change(next);
  return scope;
}

void Painter::Change(const State& next) {
  if (Now.Look || next.Look) Does->Pen.Wear(next.Look);
  Now = next;
}

bool Painter::Unsettled() const { return !Does->Settled; }
DrawCount Painter::Count() const { return Does->Last; }

}
