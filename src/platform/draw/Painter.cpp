/*
 * Turns drawing calls into quads and meshes for the pen, with the clip and alpha of state_
 * applied. Begin and End nest: Begin pushes a frame that remembers the state before it, and End
 * restores that state and aims the pen at the frame below. A Scope copies state_ before it changes
 * and puts it back when destroyed, so scopes must end in reverse order and within their frame.
 */
#include "platform/draw/Painter.h"

#include "platform/draw/gpu/Work.h"

namespace Platform {

Painter::Painter(Screen& screen) : work_(std::make_unique<Work>(screen)) {}
Painter::~Painter() = default;

void Painter::Begin(const Color& ground) {
  work_->Frames.clear();  // an exception may have left frames open
  Begin(nullptr, work_->Window.Size(), ground);
}

void Painter::Begin(Surface& surface, const Color& ground) {
  Begin(surface.target_.get(), {float(surface.Width()), float(surface.Height())}, ground);
}

void Painter::Begin(const Texture* target, Vec2 size, const Color& ground) {
  // Only an outermost frame resets the clips and counts. A surface drawn within another frame must
  // leave them, since the outer state still refers to its clip by number.
  if (work_->Frames.empty()) {
    work_->Pictures.NextFrame();
    work_->Pen.Clips.Clear();
    work_->Pen.Calls = work_->Pen.Items = 0;
    work_->Settled = true;
  }
  work_->Frames.push_back({target, size, state_});
  // A new target starts without the outer clip, fade, glide or material.
  Change({});
  work_->Pen.Aim(target, size);
  work_->Pen.Clear(ground);
}

void Painter::End() {
  // Needs a matching Begin, because an empty list has no last frame.
  auto frame = work_->Frames.back();
  work_->Frames.pop_back();
  work_->Pen.Flush();
  Change(frame.Before);

  if (work_->Frames.empty())
    work_->Last = {work_->Pen.Calls, work_->Pen.Items};
  else
    work_->Pen.Aim(work_->Frames.back().Target, work_->Frames.back().Size);
}

void Painter::Line(const Matrix& place, Vec2 from, Vec2 to, float width, const Color& color) {
  Line(place, from, to, width, color, color);
}

void Painter::Line(const Matrix& place, Vec2 from, Vec2 to, float width, const Color& start, const Color& end) {
  Vec2 a = place * from, b = place * to;
  float half = width * place.Stretch() / 2, length = (b - a).Length();
  Quad quad;
  // Without length there is no direction to compute, and dividing would fail. The quad keeps its
  // own axis and becomes as long as it is wide.
  if (length > 0) quad.AxisX = (b - a) / length;
  quad.AxisY = {-quad.AxisX.Y, quad.AxisX.X};
  quad.Center = (a + b) / 2;
  quad.Half = {length / 2 + half, half};
  quad.Radii = {half, half, half, half};
  quad.Set(Drawn::Box);
  quad.Paint = Pack(Tint::Rightwards(start, end), state_.Alpha);
  work_->Pen.Add(quad, nullptr, state_.Clip);
}

void Painter::Triangles(const Matrix& place, std::span<const Vertex> points, std::span<const std::uint16_t> corners,
                        const Sprite* sprite) {
  if (corners.empty()) return;
  std::vector<MeshPoint> mesh;
  mesh.reserve(points.size());
  for (const Vertex& point : points) {
    mesh.push_back({place * point.Position, point.Uv, point.Spot, point.Extra, {}});
    for (int i = 0; i < 3; ++i) mesh.back().Paint[i] = Pack(point.Paint[i], state_.Alpha);
  }
  Patch patch = sprite ? work_->Find(*sprite, sprite->Size) : Patch{};
  work_->Pen.Add(mesh, corners, patch, state_.Clip);
}

Painter::Scope Painter::Clip(const Matrix& place, const Rect& area, PerCorner<float> radius) {
  Scope scope(*this);
  state_.Clip = work_->Pen.Clips.Add(state_.Clip, place, area, radius);
  return scope;
}

Painter::Scope Painter::Fade(float alpha) {
  Scope scope(*this);
  // Nested fades multiply: 0.5 within 0.5 draws at 0.25.
  state_.Alpha *= alpha;
  return scope;
}

Painter::Scope Painter::Glide() {
  Scope scope(*this);
  state_.Glides = true;
  return scope;
}

Painter::Scope Painter::With(const Material& look) {
  Scope scope(*this);
  State next = state_;
  next.Look = &look;
  Change(next);
  return scope;
}

void Painter::Change(const State& next) {
  // The pen must hear of a material when it begins and when it ends. Clip, Fade and Glide set no
  // material, so they write to state_ directly.
  if (state_.Look || next.Look) work_->Pen.SetMaterial(next.Look);
  state_ = next;
}

bool Painter::Unsettled() const { return !work_->Settled; }
DrawCount Painter::Count() const { return work_->Last; }

}
