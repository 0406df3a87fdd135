#include "platform/draw/Painter.h"

#include "platform/draw/gpu/Work.h"

namespace Platform {

Painter::Painter(Screen& screen) : Does(std::make_unique<Work>(screen)) {}
Painter::~Painter() = default;

void Painter::Begin(const Color& ground) {
  Does->Frames.clear();  // what an error cut short
  Begin(nullptr, Does->Window.Size(), ground);
}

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

  if (Does->Frames.empty())
    Does->Last = {Does->Pen.Calls, Does->Pen.Items};
  else
    Does->Pen.Aim(Does->Frames.back().Target, Does->Frames.back().Size);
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
  quad.Radii = {half, half, half, half};
  quad.Set(Drawn::Box);
  quad.Paint = Pack(Tint::Rightwards(start, end), Now.Alpha);
  Does->Pen.Add(quad, nullptr, Now.Clip);
}

void Painter::Triangles(const Matrix& place, std::span<const Vertex> points, std::span<const std::uint16_t> corners,
                        const Sprite* sprite) {
  if (corners.empty()) return;
  std::vector<MeshPoint> mesh;
  mesh.reserve(points.size());
  for (const Vertex& point : points) {
    mesh.push_back({place * point.Position, point.Uv, point.Spot, point.Extra, {}});
    for (int i = 0; i < 3; ++i) mesh.back().Paint[i] = Pack(point.Paint[i], Now.Alpha);
  }
  Patch patch = sprite ? Does->Find(*sprite, sprite->Size) : Patch{};
  Does->Pen.Add(mesh, corners, patch, Now.Clip);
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

Painter::Scope Painter::Glide() {
  Scope scope(*this);
  Now.Glides = true;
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
