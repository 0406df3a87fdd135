/*
 * Rows and columns as one class that differs only in Direction. Options switch control, expansion
 * and scale separately for width and height, and the small helpers at the end pick the right
 * switch for an axis, so the placing code is written once for both.
 */
#pragma once
#include "platform/layout/LayoutGroup.h"

namespace Platform {

class LinearLayout : public LayoutGroup {
public:
  struct Options {
    float Spacing = 0;
    Margins Padding;
    Align ChildAlignment = Align::TopLeft;
    bool Reverse = false;
    // Control sets the members' sizes. Expand makes them fill the room. Scale includes their scale in their size.
    bool ControlWidth = true, ControlHeight = true;
    bool ExpandWidth = false, ExpandHeight = false;
    bool ScaleWidth = false, ScaleHeight = false;

    bool operator==(const Options&) const = default;
  };

  LinearLayout(Axis direction, Options options) : Direction(direction), options_(options) {}

  // Fixed for the life of the layout; Set changes only the options.
  const Axis Direction;
  const Options& Get() const { return options_; }
  void Set(const Options&);

protected:
  Extent Measure(Axis) const override;
  void PlaceChildren(Axis) override;

private:
  struct Member {
    Node* Target;
    // Lengths before scaling; Measure and the placing methods multiply by Scale.
    Extent Wanted;
    // Stays 1 unless the options include the scale on this axis.
    float Scale;
  };
  std::vector<Member> MembersAlong(Axis) const;
  void PlaceAlong(Axis);
  void PlaceAcross(Axis);

  bool Controls(Axis axis) const { return axis == Axis::Horizontal ? options_.ControlWidth : options_.ControlHeight; }
  bool Expands(Axis axis) const { return axis == Axis::Horizontal ? options_.ExpandWidth : options_.ExpandHeight; }
  bool Scales(Axis axis) const { return axis == Axis::Horizontal ? options_.ScaleWidth : options_.ScaleHeight; }
  float PaddingBefore(Axis axis) const {
    return axis == Axis::Horizontal ? options_.Padding.Left : options_.Padding.Top;
  }
  float PaddingBoth(Axis axis) const;

  Options options_;
};

// Only fixes the direction, so code that takes a LinearLayout accepts it as well.
struct Row : LinearLayout {
  explicit Row(Options options = {}) : LinearLayout(Axis::Horizontal, options) {}
};
struct Column : LinearLayout {
  explicit Column(Options options = {}) : LinearLayout(Axis::Vertical, options) {}
};

}
