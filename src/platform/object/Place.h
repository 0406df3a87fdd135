#pragma once
#include "platform/geometry/Geometry.h"

namespace Platform {

class Node;

// Which part of the parent's rectangle a rectangle is tied to; (0, 0) is the lower left corner, (1, 1) the upper right.
struct Anchors {
  Vec2 Min{0.5f, 0.5f}, Max{0.5f, 0.5f};

  static constexpr Anchors At(float x, float y) { return {{x, y}, {x, y}}; }
  static constexpr Anchors Fill() { return {{0, 0}, {1, 1}}; }
  constexpr bool operator==(const Anchors&) const = default;
};

// Where a node is: its rectangle, turned and scaled about the pivot. Interface and board pieces share one space, so
// there is one kind of place for all; a piece without a rectangle has the size 0. All values hold at once after a
// change.
class Place {
public:
  explicit Place(Node&);

  // As set
  Platform::Anchors Anchors() const { return Tie; }
  Vec2 Pivot() const { return Hinge; }
  Vec2 AnchoredPosition() const { return Shift; }  // of the pivot, from the anchors
  Vec2 SizeDelta() const { return Extra; }         // what the size has more than the anchors span
  Vec2 OffsetMin() const { return Shift - Extra * Hinge; }
  Vec2 OffsetMax() const { return Shift + Extra * (Vec2{1, 1} - Hinge); }
  float Rotation() const { return Degrees; }
  Vec2 Scale() const { return Factor; }

  void SetAnchors(Platform::Anchors);
  void SetPivot(Vec2);
  void SetAnchoredPosition(Vec2);
  void SetSizeDelta(Vec2);
  void SetOffsetMin(Vec2);
  void SetOffsetMax(Vec2);
  void SetRotation(float degrees);
  void SetScale(Vec2);
  void SetScale(float both) { SetScale({both, both}); }

  // As it follows
  Vec2 Size() const;
  Rect Area() const;           // seen from the pivot
  Vec2 LocalPosition() const;  // of the pivot, seen from the parent's
  Vec2 Position() const;       // in the world
  const Matrix& ToWorld() const;
  Corners WorldCorners() const;
  Rect WorldArea() const { return Around(WorldCorners()); }
  Vec2 FromWorld(Vec2 point) const { return ToWorld().Inverse() * point; }

  void SetSize(Vec2);  // keeps the anchors
  void SetLocalPosition(Vec2);
  void SetPosition(Vec2);
  void Fill(float margin = 0);  // the whole parent, less the margin on each side

  // Somebody above moved or changed size.
  void Touch();

private:
  void Resolve() const;
  void Change(auto& value, const auto& now);
  Vec2 TiedPoint() const;

  Node& Owner;
  Platform::Anchors Tie;
  Vec2 Hinge{0.5f, 0.5f}, Shift, Extra, Factor{1, 1};
  float Degrees = 0;

  mutable bool Known = false;  // a known place has only known ones above it
  mutable Vec2 KnownSize, KnownPosition;
  mutable Matrix KnownWorld;
};

}
