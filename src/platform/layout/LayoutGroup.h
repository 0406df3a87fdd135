#pragma once
#include <vector>

#include "platform/geometry/Geometry.h"
#include "platform/layout/Layout.h"

namespace Platform {

struct Margins {
  float Left = 0, Right = 0, Top = 0, Bottom = 0;

  static constexpr Margins All(float m) { return {m, m, m, m}; }
  static constexpr Margins Of(float sides, float ends) { return {sides, sides, ends, ends}; }
  constexpr bool operator==(const Margins&) const = default;
};

enum class Align { TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom, BottomRight };

class LayoutGroup : public Component, public LayoutItem, public LayoutController {
public:
  Extent Wanted(Axis) const final;
  void Arrange(Axis) final;
  virtual bool SizeDiffers() const;  // true if the size has changed since the members were placed

protected:
  virtual Extent Measure(Axis) const = 0;
  virtual void PlaceChildren(Axis) = 0;

  void Changed();  // must be called when an option has changed
  std::vector<Node*> Members() const;
  float Length(Axis) const;

  // Places a member. `from` is its distance from the left or from the top.
  static void Put(Node&, Axis, float from, float length, float scale = 1);
  static void Move(Node&, Axis, float from, float scale = 1);

  void Created() override { MindPlace(); }
  void PlaceChanged() override;
  void Disabled() override { Changed(); }

private:
  Vec2 arrangedSize_{-1, -1};
};

// Returns 0 for left or top, 0.5 for the middle, and 1 for right or bottom.
float Share(Align, Axis);

}
