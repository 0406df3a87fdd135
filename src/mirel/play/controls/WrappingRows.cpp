/*
 * Breaks members into rows and evens out their lengths without adding rows. Measuring the height
 * and placing both compute the rows from the current width, so the width must be known before the
 * height is.
 */
#include "mirel/play/controls/WrappingRows.h"

#include "platform/object/Node.h"

namespace Mirel::Play {

static float WidthOf(const Node& member) { return Layout::Wanted(member, Axis::Horizontal).Preferred; }

std::vector<WrappingRows::Line> WrappingRows::Lines() const {
  auto lines = LinesWithin(Length(Axis::Horizontal));
  while (lines.size() > 1) {
    // Four members of 40 with spacing 10 in a room of 150 first make rows of 140 and 40. Trying
    // 139 gives two rows of 90, and trying 89 would need four rows, so the 90s stay.
    auto widest = std::ranges::max(lines, {}, &Line::Width);
    auto narrower = LinesWithin(widest.Width - 1);
    // A single member can't be broken up, and trying again would never end.
    if (widest.Members.size() == 1 || narrower.size() > lines.size()) break;
    lines = std::move(narrower);
  }
  return lines;
}

std::vector<WrappingRows::Line> WrappingRows::LinesWithin(float room) const {
  std::vector<Line> lines;
  for (auto* member : Members()) {
    float width = options_.Spacing + WidthOf(*member);
    bool fits = !lines.empty() && lines.back().Width + width <= room;
    // Starting below zero cancels the spacing added with the first member. A member wider than the
    // room still gets a row.
    if (!fits) lines.push_back({.Width = -options_.Spacing});
    lines.back().Members.push_back(member);
    lines.back().Width += width;
  }
  return lines;
}

float WrappingRows::HeightOf(int rows) const {
  return std::max(0.0f, float(rows) * (options_.RowHeight + options_.Spacing) - options_.Spacing);
}

Extent WrappingRows::Measure(Axis axis) const {
  if (axis == Axis::Horizontal) return {};
  float height = HeightOf(std::max(int(Lines().size()), options_.MinRows));
  return {.Min = height, .Preferred = height};
}

void WrappingRows::PlaceChildren(Axis axis) {
  auto lines = Lines();
  // Spare height, as from MinRows, is split evenly above and below.
  float top = (Length(Axis::Vertical) - HeightOf(int(lines.size()))) / 2;
  for (auto& line : lines) {
    float left = (Length(Axis::Horizontal) - line.Width) / 2;
    for (auto* member : line.Members) {
      if (axis == Axis::Horizontal)
        Put(*member, axis, left, WidthOf(*member));
      else
        Put(*member, axis, top, options_.RowHeight);
      left += WidthOf(*member) + options_.Spacing;
    }
    top += options_.RowHeight + options_.Spacing;
  }
}

}
