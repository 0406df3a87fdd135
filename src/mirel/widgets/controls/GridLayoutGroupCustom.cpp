/*
 * Lays out children in a grid of square cells. The cell size comes from the width alone, and the
 * height follows from it, so the width must be settled before the vertical pass.
 */
#include "mirel/widgets/controls/GridLayoutGroupCustom.h"

namespace Mirel {

// Three cells of 50 with gaps of 10 take 3 * 60 - 10 = 170, as the last cell has no gap after it.
static float Span(int cells, float size, float spacing) { return cells > 0 ? cells * (size + spacing) - spacing : 0; }

float GridLayoutGroupCustom::CellSize() const {
  // Cells of size 0 leave just the gaps. For a width of 350, four columns and gaps of 10, that is
  // 350 - 30 = 320, or 80 for each cell.
  float room = Length(Axis::Horizontal) - WidthOf(options_.Columns, /*cellSize=*/0);
  return std::clamp(room / float(options_.Columns), options_.MinSize, options_.MaxSize);
}

float GridLayoutGroupCustom::WidthOf(int cells, float cellSize) const {
  return Span(cells, cellSize, options_.Spacing.X);
}

float GridLayoutGroupCustom::HeightOf(int members) const {
  // Rounds up: 7 members in 3 columns need (7 + 2) / 3 = 3 rows.
  int rows = (members + options_.Columns - 1) / options_.Columns;
  return Span(rows, CellSize(), options_.Spacing.Y);
}

Extent GridLayoutGroupCustom::Measure(Axis axis) const {
  if (axis == Axis::Horizontal)
    return {WidthOf(options_.Columns, options_.MinSize), WidthOf(options_.Columns, options_.MaxSize), 0};
  float height = HeightOf(int(Members().size()));
  return {height, height, 0};
}

void GridLayoutGroupCustom::PlaceChildren(Axis axis) {
  auto members = Members();
  int count = int(members.size());
  float size = CellSize();
  bool wide = axis == Axis::Horizontal;

  for (int i = 0; i < count; i++) {
    int row = i / options_.Columns, column = i % options_.Columns;
    // With 7 members in 3 columns, the last row holds min(3, 7 - 6) = 1.
    int inRow = std::min(options_.Columns, count - row * options_.Columns);
    // Across, the spare room is that of this row, so a short row is aligned by itself; down, it is
    // that of the whole grid.
    float spare = Length(axis) - (wide ? WidthOf(inRow, size) : HeightOf(count));
    float before = wide ? column * (size + options_.Spacing.X) : row * (size + options_.Spacing.Y);
    Put(*members[i], axis, spare * Share(options_.ChildAlignment, axis) + before, size);
  }
}

}
