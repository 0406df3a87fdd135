/*
 * Puts extra columns at the ends of a recycled list and reserves room for them. A keeper on each
 * column copies its height into the list's start or end margin, every frame or at once on request.
 */
#include "mirel/screens/missions/ListEnds.h"

#include "platform/layout/Fitters.h"

namespace Mirel::Missions {

namespace {

// Makes one margin of a list as high as this node.
class MarginKeeper : public Component {
public:
  MarginKeeper(RecyclingSystem& cells, float CellLayout::* margin) : cells_(cells), margin_(margin) {}

  void Fit() {
    float height = Place().Size().Y;
    // The new height is stored in any case, but the cells are shown again only if it differs.
    // Going from 80 to 100 causes one refresh, and the next frame with 100 causes none.
    if (std::exchange(cells_->Layout.*margin_, height) != height) cells_->Show(cells_->Source());
  }

protected:
  void EachFrame() override { Fit(); }

private:
  Ref<RecyclingSystem> cells_;
  float CellLayout::* margin_;
};

}

Builder AddListEnd(RecyclableScrollRect& list, ListEnd end) {
  constexpr float BottomMargin = 22;
  bool isHead = end == ListEnd::Head;
  // In anchors, 1 is the top edge and 0 the bottom edge of the content.
  float y = isHead ? 1 : 0;
  auto column = Builder(*list.Content).Pinned(isHead ? "Head" : "Foot", {{0, y}, {1, y}}, {});
  float gap = list.Layout().Spacing;
  Margins padding = isHead ? Margins{.Bottom = gap} : Margins{.Top = gap, .Bottom = BottomMargin};
  column.Add<Column>(Column::Options{.Spacing = gap, .Padding = padding, .ExpandWidth = true});
  column.Add<ContentFitter>(ContentFitter::Fit::Unchanged, ContentFitter::Fit::Preferred);
  column.Add<MarginKeeper>(*list.Content->Find<RecyclingSystem>(),
                           isHead ? &CellLayout::ContentStartMargin : &CellLayout::ContentEndMargin);
  return column;
}

void FitListEnds(RecyclableScrollRect& list) {
  // The keepers read real sizes, so pending layout changes must be applied first.
  LayoutNow();
  for (auto* keeper : list.Content->FindAllBelow<MarginKeeper>()) keeper->Fit();
}

}
