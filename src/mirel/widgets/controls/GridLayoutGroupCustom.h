#pragma once
#include "mirel/services/Mirel.h"
#include "platform/layout/LayoutGroup.h"

namespace Mirel {

// The cells are squares, as large as the width allows. A shorter last row has its own alignment.
class GridLayoutGroupCustom : public LayoutGroup {
public:
  struct Options {
    int Columns = 1;
    float MinSize = 0, MaxSize = 100;  // the limits for the side of a cell; cells of the smallest size may overflow
    Vec2 Spacing;
    Align ChildAlignment = Align::Top;
  };

  explicit GridLayoutGroupCustom(const Options& options) : options_(options) {}

protected:
  Extent Measure(Axis) const override;
  void PlaceChildren(Axis) override;

private:
  float CellSize() const;
  float WidthOf(int cells, float cellSize) const;
  float HeightOf(int members) const;

  Options options_;
};

}
