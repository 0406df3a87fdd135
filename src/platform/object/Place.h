#pragma once
#include "platform/geometry/Geometry.h"

namespace Platform {

class Node;

// The part of the parent's rectangle that a node follows. (0, 0) is the lower left corner, (1, 1) the upper right.
struct Anchors {
  Vec2 Min{0.5f, 0.5f}, Max{0.5f, 0.5f};

  static constexpr Anchors At(float x, float y) { return {{x, y}, {x, y}}; }
  static constexpr Anchors Fill() { return {{0, 0}, {1, 1}}; }
  constexpr bool operator==(const Anchors&) const = default;
};

// A node's rectangle, rotated and scaled about its pivot. Its size is 0 if the node only marks a position.
class Place {
public:
  explicit Place(Node&);

  // Stored values:
  Platform::Anchors Anchors() const { return anchors_; }
  Vec2 Pivot() const { return pivot_; }
  Vec2 AnchoredPosition() const { return anchoredPosition_; }  // from the anchors to the pivot
  Vec2 SizeDelta() const { return sizeDelta_; }                // the size minus the span of the anchors
  Vec2 OffsetMin() const { return anchoredPosition_ - sizeDelta_ * pivot_; }
  Vec2 OffsetMax() const { return anchoredPosition_ + sizeDelta_ * (Vec2{1, 1} - pivot_); }
  float Rotation() const { return rotation_; }
  Vec2 Scale() const { return scale_; }

  void SetAnchors(Platform::Anchors);
  void SetPivot(Vec2);
  void SetAnchoredPosition(Vec2);
  void SetSizeDelta(Vec2);
  void SetOffsetMin(Vec2);
  void SetOffsetMax(Vec2);
  void SetRotation(float degrees);
  void SetScale(Vec2);
  void SetScale(float both) { SetScale({both, both}); }

  // Derived values, which are up to date immediately after a change:
  Vec2 Size() const;
  Rect Area() const;           // relative to the pivot
  Vec2 LocalPosition() const;  // from the parent's pivot to this pivot
  Vec2 Position() const;       // the pivot in the world
  const Matrix& ToWorld() const;
  Corners WorldCorners() const;
  Rect WorldArea() const { return Around(WorldCorners()); }
  Rect AreaIn(const Place& other) const;  // the bounds of the rectangle, relative to the other's pivot
  Vec2 FromWorld(Vec2 point) const { return ToWorld().Inverse() * point; }

  void SetSize(Vec2);  // keeps the anchors
  void SetLocalPosition(Vec2);
  void SetPosition(Vec2);
  void Fill(float margin = 0);  // fills the whole parent, less the margin on each side

  void Invalidate();

private:
  void Resolve() const;
  void Change(auto& value, const auto& newValue);
  Vec2 AnchorPoint() const;

  Node& owner_;
  Platform::Anchors anchors_;
  Vec2 pivot_{0.5f, 0.5f}, anchoredPosition_, sizeDelta_, scale_{1, 1};
  float rotation_ = 0;

  mutable bool resolved_ = false;  // if true, it is true for all ancestors too
  mutable Vec2 size_, localPosition_;
  mutable Matrix toWorld_;
};

}
