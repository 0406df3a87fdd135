/*
 * Shows a long list with few cells by giving those that left the window to items that enter it.
 * Each layout pass sets the content's length, works out the visible range from the window, fills
 * cells for new items and places them. Sizes are calculated as for a vertical list and turned at
 * the end for a horizontal one.
 */
#include "pelto/lists/RecyclingSystem.h"

#include "platform/object/Guarded.h"

namespace Pelto {

void RecyclingSystem::Show(Ref<IRecyclableScrollRectDataSource> source) {
  source_ = std::move(source);
  // Freed cells stay in the pool but are filled again, even if their index is the same as before.
  for (auto& pooled : cellPool_) pooled.Item = Free;
  filled_ = {};
  Changed();
}

// Turning twice gives the original, so this converts in both directions.
Vec2 RecyclingSystem::Turned(Vec2 v) const { return Layout.Direction == DirectionType::Vertical ? v : Vec2{v.Y, v.X}; }

// With a viewport 620 wide, 3 segments and a spacing of 10, a cell is (620 - 20) / 3 = 200 wide. A
// wanted size of 100 x 50 then makes it 100 high.
Vec2 RecyclingSystem::CellSize() const {
  Vec2 wanted = Turned(Layout.CellSize);
  float room = Turned(viewport_->Place.Size()).X, gaps = float(Layout.Segments - 1) * Layout.Spacing;
  float across = (room - gaps) / float(Layout.Segments);
  return {across, wanted.X > 0 ? wanted.Y * across / wanted.X : wanted.Y};
}

Rect RecyclingSystem::PlaceOf(int index) const {
  Vec2 cell = CellSize(), step = cell + Vec2{Layout.Spacing, Layout.Spacing};
  Vec2 at = step * Vec2{float(index % Layout.Segments), float(index / Layout.Segments)};
  at.Y += Layout.ContentStartMargin;
  at = Turned(at);
  cell = Turned(cell);
  return {at.X, at.Y, cell.X, cell.Y};
}

float RecyclingSystem::Length() const {
  // Rounds up: 7 items in 3 segments take (7 + 2) / 3 = 3 lines.
  int lines = (ItemCount() + Layout.Segments - 1) / Layout.Segments;
  float cells = lines > 0 ? float(lines) * (CellSize().Y + Layout.Spacing) - Layout.Spacing : 0;
  return Layout.ContentStartMargin + cells + Layout.ContentEndMargin;
}

Rect RecyclingSystem::Window() const {
  Rect window = viewport_->Place.AreaIn(Place());
  Rect content = Place().Area();
  // Y grows upwards in these areas, so the distance from the top is the difference of the upper
  // edges.
  return {window.X - content.X, content.Max().Y - window.Max().Y, window.Width, window.Height};
}

RecyclingSystem::Range RecyclingSystem::Visible() const {
  float step = CellSize().Y + Layout.Spacing;
  if (step <= 0) return {};

  Rect window = Window().Grown(1);  // one unit more, because far from the beginning positions are rounded
  float from = Turned(window.Min()).Y - Layout.ContentStartMargin, to = from + Turned(window.Size()).Y;
  auto line = [&](float way) { return int(std::clamp(way / step, 0.0f, 1e8f)); };
  int count = ItemCount();
  return {std::min(line(from) * Layout.Segments, count), std::min((line(to) + 1) * Layout.Segments, count)};
}

// Scrolling changes the visible range but no size, so the range is compared as well.
bool RecyclingSystem::SizeDiffers() const { return viewport_ && (LayoutGroup::SizeDiffers() || Visible() != filled_); }

void RecyclingSystem::PlaceChildren(Axis axis) {
  if (!viewport_) return;
  Vec2 size = Turned(Place().Size());
  // The length must be set before Visible(), which measures from the content's upper edge.
  Place().SetSize(Turned({size.X, Length()}));
  Fill(Visible());

  for (auto& [cell, item] : cellPool_) {
    if (item == Free) continue;
    Rect at = PlaceOf(item);
    if (axis == Axis::Horizontal)
      Put(cell->Owner(), axis, at.X, at.Width);
    else
      Put(cell->Owner(), axis, at.Y, at.Height);
  }
}

void RecyclingSystem::Fill(Range needed) {
  for (int item = needed.From; item < needed.To; item++) {
    if (std::ranges::count(cellPool_, item, &PooledCell::Item) > 0) continue;
    auto& [cell, shown] = Spare(needed);
    shown = item;
    cell->Owner().SetActive(true);
    // If the source throws, the cell keeps its item and the remaining cells are still filled.
    Guarded("A cell could not be filled", [&] { source_->SetCell(*cell, item); });
  }
  // Cells that scrolled out keep their item and stay active. If it returns before they are reused,
  // they needn't be filled again.
  for (auto& [cell, item] : cellPool_)
    if (item == Free) cell->Owner().SetActive(false);
  filled_ = needed;
}

// Free is -1 and thus below any range, so unused cells are found too. Adding a cell can move the
// pool, so the reference is valid only until the next call.
RecyclingSystem::PooledCell& RecyclingSystem::Spare(Range needed) {
  for (auto& pooled : cellPool_)
    if (pooled.Item < needed.From || pooled.Item >= needed.To) return pooled;
  return cellPool_.emplace_back(prototypeCell_.Under(Owner()));
}

void RecyclingSystem::TakeDown() {
  for (auto& pooled : cellPool_) pooled.Cell->TakeDown();
}

}
