/*
 * A layout group with equal cells, filled along StartAxis from the Start corner. The members' own
 * wishes for size are not asked.
 */
#pragma once
#include "platform/layout/LayoutGroup.h"

namespace Platform {

class GridLayout : public LayoutGroup {
public:
  // The order matters: PlaceChildren takes odd values as right and the last two as bottom.
  enum class Corner { TopLeft, TopRight, BottomLeft, BottomRight };
  enum class Fixed { Nothing, Columns, Rows };

  struct Options {
    Vec2 CellSize{100, 100}, Spacing;
    Margins Padding;
    Corner Start = Corner::TopLeft;
    Axis StartAxis = Axis::Horizontal;
    Align ChildAlignment = Align::TopLeft;
    Fixed Constraint = Fixed::Nothing;
    // Used only with a Constraint; values below 1 count as 1.
    int ConstraintCount = 2;

    bool operator==(const Options&) const = default;
  };

  GridLayout() = default;
  explicit GridLayout(const Options& options) : options_(options) {}

  const Options& Get() const { return options_; }
  void Set(const Options&);

protected:
  Extent Measure(Axis) const override;
  void PlaceChildren(Axis) override;

private:
  struct Shape {
    int Columns, Rows;
  };
  Shape ShapeFor(int members) const;
  int Fitting(Axis) const;  // the number of cells that fit side by side

  Options options_;
};

}
