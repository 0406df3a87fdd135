#pragma once
#include "mirel/services/Mirel.h"
#include "platform/layout/LayoutGroup.h"

namespace Mirel {

// Square cells in rows, as large as the width allows. A short last row is aligned by itself.
class GridLayoutGroupCustom : public LayoutGroup {
public:
  struct Options {
    int Columns = 1;
    float MinSize = 0, MaxSize = 100;  // of a cell's side; cells of the least size may overflow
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
