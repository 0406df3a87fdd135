#include "platform/layout/GridLayout.h"

#include "platform/object/Node.h"
#include "platform/object/SetterLog.h"

namespace Platform {

namespace {

int Lines(int members, int perLine) { return (members + perLine - 1) / perLine; }

float Span(int cells, float cell, float spacing) { return cells > 0 ? cells * cell + (cells - 1) * spacing : 0; }

}

void GridLayout::Set(const Options& options) {
  SetterLog::Note(this);
  if (Settings == options) return;
  Settings = options;
  Changed();
}

int GridLayout::Fitting(Axis axis) const {
  auto& p = Settings.Padding;
  bool wide = axis == Axis::Horizontal;
  float room = Length(axis) - (wide ? p.Left + p.Right : p.Top + p.Bottom);
  float cell = wide ? Settings.CellSize.X : Settings.CellSize.Y;
  float spacing = wide ? Settings.Spacing.X : Settings.Spacing.Y;
  if (cell + spacing <= 0) return INT_MAX;
  return std::max(1, int((room + spacing + 0.001f) / (cell + spacing)));
}

GridLayout::Shape GridLayout::ShapeFor(int members) const {
  int count = std::max(1, Settings.ConstraintCount);
  if (Settings.Constraint == Fixed::Columns) return {std::min(count, members), Lines(members, count)};
  if (Settings.Constraint == Fixed::Rows) return {Lines(members, count), std::min(count, members)};

  int perLine = std::min(Fitting(Settings.StartAxis), std::max(members, 1));
  int lines = Lines(members, perLine);
  return Settings.StartAxis == Axis::Horizontal ? Shape{perLine, lines} : Shape{lines, perLine};
}

Extent GridLayout::Measure(Axis axis) const {
  int members = int(Members().size());
  auto& p = Settings.Padding;
  if (axis == Axis::Vertical) {
    float height = Span(ShapeFor(members).Rows, Settings.CellSize.Y, Settings.Spacing.Y) + p.Top + p.Bottom;
    return {height, height, 0};
  }
  // Without a fixed shape a grid can be as narrow as one cell; it would like to be square.
  int least = 1, preferred = int(std::ceil(std::sqrt(float(members))));
  if (Settings.Constraint != Fixed::Nothing) least = preferred = ShapeFor(members).Columns;
  float around = p.Left + p.Right;
  return {Span(least, Settings.CellSize.X, Settings.Spacing.X) + around,
          Span(preferred, Settings.CellSize.X, Settings.Spacing.X) + around, 0};
}

void GridLayout::PlaceChildren(Axis axis) {
  auto members = Members();
  auto [columns, rows] = ShapeFor(int(members.size()));
  bool wide = axis == Axis::Horizontal;
  auto& p = Settings.Padding;

  float cell = wide ? Settings.CellSize.X : Settings.CellSize.Y;
  float spacing = wide ? Settings.Spacing.X : Settings.Spacing.Y;
  int lines = wide ? columns : rows;
  float before = wide ? p.Left : p.Top, after = wide ? p.Right : p.Bottom;
  float from =
      before + (Length(axis) - before - after - Span(lines, cell, spacing)) * Share(Settings.ChildAlignment, axis);
  bool backwards = wide ? int(Settings.Start) % 2 == 1 : int(Settings.Start) / 2 == 1;

  for (int i = 0; i < int(members.size()); i++) {
    bool byRow = Settings.StartAxis == Axis::Horizontal;
    int line = wide ? (byRow ? i % columns : i / rows) : (byRow ? i / columns : i % rows);
    if (backwards) line = lines - 1 - line;
    Put(*members[i], axis, from + line * (cell + spacing), cell);
  }
}

}
