/*
 * Places members in cells of one size. ShapeFor turns the number of members into columns and rows,
 * and both Measure and PlaceChildren use it, so the measured size matches the placement. Without a
 * constraint, the shape depends on the group's current length along StartAxis.
 */
#include "platform/layout/GridLayout.h"

#include "platform/object/Node.h"
#include "platform/object/SetterLog.h"

namespace Platform {

namespace {

// Rounds up: 7 members at 3 per line need 3 lines. `perLine` must not be 0.
int Lines(int members, int perLine) { return (members + perLine - 1) / perLine; }

float Span(int cells, float cell, float spacing) { return cells > 0 ? cells * cell + (cells - 1) * spacing : 0; }

}

void GridLayout::Set(const Options& options) {
  SetterLog::Note(this);
  if (options_ == options) return;
  options_ = options;
  Changed();
}

int GridLayout::Fitting(Axis axis) const {
  auto& p = options_.Padding;
  bool wide = axis == Axis::Horizontal;
  float room = Length(axis) - (wide ? p.Left + p.Right : p.Top + p.Bottom);
  float cell = wide ? options_.CellSize.X : options_.CellSize.Y;
  float spacing = wide ? options_.Spacing.X : options_.Spacing.Y;
  if (cell + spacing <= 0) return INT_MAX;
  // One spacing is added to the room because n cells have only n - 1 gaps. With a room of 320,
  // cells of 100 and a spacing of 10, 330 / 110 gives 3. The small addition keeps rounding from
  // losing a cell that just fits. At least 1 is returned, as ShapeFor divides by it.
  return std::max(1, int((room + spacing + 0.001f) / (cell + spacing)));
}

GridLayout::Shape GridLayout::ShapeFor(int members) const {
  int count = std::max(1, options_.ConstraintCount);
  if (options_.Constraint == Fixed::Columns) return {std::min(count, members), Lines(members, count)};
  if (options_.Constraint == Fixed::Rows) return {Lines(members, count), std::min(count, members)};

  int perLine = std::min(Fitting(options_.StartAxis), std::max(members, 1));
  int lines = Lines(members, perLine);
  return options_.StartAxis == Axis::Horizontal ? Shape{perLine, lines} : Shape{lines, perLine};
}

Extent GridLayout::Measure(Axis axis) const {
  int members = int(Members().size());
  auto& p = options_.Padding;
  if (axis == Axis::Vertical) {
    // With a horizontal StartAxis and no constraint, the rows follow from the width, so the width
    // must be final by now.
    float height = Span(ShapeFor(members).Rows, options_.CellSize.Y, options_.Spacing.Y) + p.Top + p.Bottom;
    return {height, height, 0};
  }
  // Without a fixed number of rows or columns, a grid can be as narrow as one cell, and prefers to be square.
  int least = 1, preferred = int(std::ceil(std::sqrt(float(members))));
  if (options_.Constraint != Fixed::Nothing) least = preferred = ShapeFor(members).Columns;
  float around = p.Left + p.Right;
  return {Span(least, options_.CellSize.X, options_.Spacing.X) + around,
          Span(preferred, options_.CellSize.X, options_.Spacing.X) + around, 0};
}

void GridLayout::PlaceChildren(Axis axis) {
  auto members = Members();
  auto [columns, rows] = ShapeFor(int(members.size()));
  bool wide = axis == Axis::Horizontal;
  auto& p = options_.Padding;

  float cell = wide ? options_.CellSize.X : options_.CellSize.Y;
  float spacing = wide ? options_.Spacing.X : options_.Spacing.Y;
  int lines = wide ? columns : rows;
  float before = wide ? p.Left : p.Top, after = wide ? p.Right : p.Bottom;
  // The room left over is shared out by alignment. In a length of 400, three cells of 100 with a
  // spacing of 10 take 320, so centred cells start at 40.
  float from =
      before + (Length(axis) - before - after - Span(lines, cell, spacing)) * Share(options_.ChildAlignment, axis);
  bool backwards = wide ? int(options_.Start) % 2 == 1 : int(options_.Start) / 2 == 1;

  for (int i = 0; i < int(members.size()); i++) {
    bool byRow = options_.StartAxis == Axis::Horizontal;
    // With 3 columns filled row by row, member 4 gets column 1 and row 1. Without members a count
    // may be 0, but then the loop does not run.
    int line = wide ? (byRow ? i % columns : i / rows) : (byRow ? i / columns : i % rows);
    if (backwards) line = lines - 1 - line;
    Put(*members[i], axis, from + line * (cell + spacing), cell);
  }
}

}
