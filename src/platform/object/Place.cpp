#include "platform/object/Place.h"

#include "platform/object/Node.h"
#include "platform/object/Stage.h"

namespace Platform {

Place::Place(Node& owner) : Owner(owner) {}

void Place::Change(auto& value, const auto& now) {
  if (value == now) return;
  value = now;
  Touch();
}

void Place::SetAnchors(Platform::Anchors anchors) { Change(Tie, anchors); }
void Place::SetPivot(Vec2 pivot) { Change(Hinge, pivot); }
void Place::SetAnchoredPosition(Vec2 position) { Change(Shift, position); }
void Place::SetSizeDelta(Vec2 size) { Change(Extra, size); }
void Place::SetRotation(float degrees) { Change(Degrees, degrees); }
void Place::SetScale(Vec2 scale) { Change(Factor, scale); }

void Place::SetOffsetMin(Vec2 offset) {
  Vec2 high = OffsetMax();
  SetSizeDelta(high - offset);
  SetAnchoredPosition(offset + Extra * Hinge);
}

void Place::SetOffsetMax(Vec2 offset) {
  Vec2 low = OffsetMin();
  SetSizeDelta(offset - low);
  SetAnchoredPosition(low + Extra * Hinge);
}

Vec2 Place::Size() const {
  Resolve();
  return KnownSize;
}

Rect Place::Area() const {
  Vec2 size = Size(), low = -(size * Hinge);
  return {low.X, low.Y, size.X, size.Y};
}

Vec2 Place::LocalPosition() const {
  Resolve();
  return KnownPosition;
}

Vec2 Place::Position() const {
  const auto& world = ToWorld();
  return {world.X, world.Y};
}

const Matrix& Place::ToWorld() const {
  Resolve();
  return KnownWorld;
}

Corners Place::WorldCorners() const { return ToWorld() * Area(); }

void Place::SetSize(Vec2 size) {
  Vec2 spanned = Owner.Parent() ? (Tie.Max - Tie.Min) * Owner.Parent()->Place.Size() : Vec2{};
  SetSizeDelta(size - spanned);
}

void Place::SetLocalPosition(Vec2 position) { SetAnchoredPosition(position - TiedPoint()); }

void Place::SetPosition(Vec2 position) {
  SetLocalPosition(Owner.Parent() ? Owner.Parent()->Place.FromWorld(position) : position);
}

void Place::Fill(float margin) {
  SetAnchors(Anchors::Fill());
  SetSizeDelta({-2 * margin, -2 * margin});
  SetAnchoredPosition((Hinge * 2 - Vec2{1, 1}) * -margin);
}

void Place::Touch() {
  Stage::Redraw();
  if (!Known) return;
  Known = false;
  if (Owner.MindsPlace) Stage::PlaceChanged(Owner);
  for (auto& child : Owner.Children()) child->Place.Touch();
}

// The point of the parent that the pivot is tied to, seen from the parent's pivot.
Vec2 Place::TiedPoint() const {
  if (!Owner.Parent()) return {};
  auto& parent = Owner.Parent()->Place;
  return (Tie.Min + (Tie.Max - Tie.Min) * Hinge - parent.Hinge) * parent.Size();
}

void Place::Resolve() const {
  if (Known) return;
  auto* parent = Owner.Parent();

  KnownSize = Extra;
  if (parent) KnownSize += (Tie.Max - Tie.Min) * parent->Place.Size();
  KnownPosition = TiedPoint() + Shift;

  auto local = Matrix::Of(KnownPosition, Degrees, Factor);
  KnownWorld = parent ? parent->Place.ToWorld() * local : local;
  Known = true;
}

}
