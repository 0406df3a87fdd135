/*
 * Stores where a node's rectangle sits relative to its parent and derives its size, local position
 * and world matrix on demand. The basic setters store a value and mark this place and its
 * descendants as unresolved. The getters of derived values call Resolve, which resolves the
 * ancestors first through Size and ToWorld. The other setters, such as SetOffsetMin and Fill, go
 * through the basic ones, so a change always passes through Change.
 */
#include "platform/object/Place.h"

#include "platform/object/Node.h"
#include "platform/object/SetterLog.h"
#include "platform/object/Stage.h"

namespace Platform {

Place::Place(Node& owner) : owner_(owner) {}

void Place::Change(auto& value, const auto& newValue) {
  if (value == newValue) return;
  value = newValue;
  Invalidate();
}

void Place::SetAnchors(Platform::Anchors anchors) {
  SetterLog::Note(&owner_, "Anchors");
  Change(anchors_, anchors);
}
void Place::SetPivot(Vec2 pivot) {
  SetterLog::Note(&owner_, "Pivot");
  Change(pivot_, pivot);
}
void Place::SetAnchoredPosition(Vec2 position) {
  SetterLog::Note(&owner_, "AnchoredPosition");
  Change(anchoredPosition_, position);
}
void Place::SetSizeDelta(Vec2 size) { Change(sizeDelta_, size); }
void Place::SetRotation(float degrees) {
  SetterLog::Note(&owner_, "Rotation");
  Change(rotation_, degrees);
}
void Place::SetScale(Vec2 scale) {
  SetterLog::Note(&owner_, "Scale");
  Change(scale_, scale);
}

void Place::SetOffsetMin(Vec2 offset) {
  // Must be read before the size changes. On one axis with pivot 0.5, size delta 10 and position
  // 0, high is 5. An offset of -3 then gives size delta 8 and position -3 + 4 = 1, which leaves
  // the high edge at 5.
  Vec2 high = OffsetMax();
  SetSizeDelta(high - offset);
  SetAnchoredPosition(offset + sizeDelta_ * pivot_);
}

void Place::SetOffsetMax(Vec2 offset) {
  Vec2 low = OffsetMin();
  SetSizeDelta(offset - low);
  SetAnchoredPosition(low + sizeDelta_ * pivot_);
}

Vec2 Place::Size() const {
  Resolve();
  return size_;
}

Rect Place::Area() const {
  Vec2 size = Size(), low = -(size * pivot_);
  return {low.X, low.Y, size.X, size.Y};
}

Vec2 Place::LocalPosition() const {
  Resolve();
  return localPosition_;
}

Vec2 Place::Position() const {
  const auto& world = ToWorld();
  return {world.X, world.Y};
}

const Matrix& Place::ToWorld() const {
  Resolve();
  return toWorld_;
}

Corners Place::WorldCorners() const { return ToWorld() * Area(); }

Rect Place::AreaIn(const Place& other) const { return Around(other.ToWorld().Inverse() * ToWorld() * Area()); }

void Place::SetSize(Vec2 size) {
  // A parent 100 wide with anchors from 0 to 1 spans 100, so a size of 80 is stored as -20. If the
  // parent is resized later, the size follows it.
  Vec2 spanned = owner_.Parent() ? (anchors_.Max - anchors_.Min) * owner_.Parent()->Place.Size() : Vec2{};
  SetSizeDelta(size - spanned);
}

void Place::SetLocalPosition(Vec2 position) { SetAnchoredPosition(position - AnchorPoint()); }

void Place::SetPosition(Vec2 position) {
  SetLocalPosition(owner_.Parent() ? owner_.Parent()->Place.FromWorld(position) : position);
}

void Place::Fill(float margin) {
  SetAnchors(Anchors::Fill());
  SetSizeDelta({-2 * margin, -2 * margin});
  // Makes the margin equal on both sides for any pivot: with margin 10 the position is 10 for
  // pivot 0, 0 for pivot 0.5 and -10 for pivot 1.
  SetAnchoredPosition((pivot_ * 2 - Vec2{1, 1}) * -margin);
}

void Place::Invalidate() {
  Stage::Redraw();
  // Below an unresolved place nothing is resolved, so the walk can stop. Several changes before
  // the next Resolve are therefore reported once.
  if (!resolved_) return;
  resolved_ = false;
  if (owner_.MindsPlace) Stage::PlaceChanged(owner_);
  for (auto& child : owner_.Children()) child->Place.Invalidate();
}

// The point between the anchors from which AnchoredPosition is measured, relative to the parent's pivot.
Vec2 Place::AnchorPoint() const {
  if (!owner_.Parent()) return {};
  auto& parent = owner_.Parent()->Place;
  // With a parent of width 200 and pivot 0.5, anchors from 0 to 1 and an own pivot of 0.25, this
  // is (0.25 - 0.5) * 200 = -50.
  return (anchors_.Min + (anchors_.Max - anchors_.Min) * pivot_ - parent.pivot_) * parent.Size();
}

void Place::Resolve() const {
  if (resolved_) return;
  auto* parent = owner_.Parent();

  size_ = sizeDelta_;
  if (parent) size_ += (anchors_.Max - anchors_.Min) * parent->Place.Size();
  localPosition_ = AnchorPoint() + anchoredPosition_;

  auto local = Matrix::Of(localPosition_, rotation_, scale_);
  toWorld_ = parent ? parent->Place.ToWorld() * local : local;
  resolved_ = true;
}

}
