#pragma once
#include "pelto/ui/Template.h"
#include "platform/layout/LayoutGroup.h"

namespace Pelto {

// A row of a list or a cell of a grid. It is reused for one item after another.
class ICell : public Component {
public:
  virtual void TakeDown() {}  // releases everything that belongs to the item
};

class IRecyclableScrollRectDataSource {
public:
  virtual ~IRecyclableScrollRectDataSource() = default;
  virtual int GetItemCount() const = 0;
  virtual void SetCell(ICell&, int index) = 0;
};

enum class DirectionType { Vertical, Horizontal };

struct CellLayout {
  // If the width is 0, a cell is as wide as its column. If both are set, the cell keeps its proportions.
  Vec2 CellSize;
  int Segments = 1;  // cells side by side
  float Spacing = 0;
  float ContentStartMargin = 0, ContentEndMargin = 0;
  DirectionType Direction = DirectionType::Vertical;
};

// Places a cell for each visible item in the layout pass, so any code may move the content or the window.
class RecyclingSystem : public LayoutGroup {
public:
  RecyclingSystem(Node& viewport, Template<ICell> cell, const CellLayout& layout)
      : Layout(layout), viewport_(viewport), prototypeCell_(std::move(cell)) {}

  CellLayout Layout;
  void Show(Ref<IRecyclableScrollRectDataSource>);
  const Ref<IRecyclableScrollRectDataSource>& Source() const { return source_; }

  // Both functions measure from the upper left corner of the content, downwards.
  Rect PlaceOf(int index) const;
  Rect Window() const;
  void TakeDown();

  bool SizeDiffers() const override;

protected:
  Extent Measure(Axis) const override { return {}; }
  void PlaceChildren(Axis) override;

private:
  struct Range {
    int From = 0, To = 0;
    bool operator==(const Range&) const = default;
  };
  struct PooledCell {
    Ref<ICell> Cell;
    int Item = Free;
  };
  static constexpr int Free = -1;

  Vec2 Turned(Vec2) const;  // swaps X and Y for horizontal lists
  Vec2 CellSize() const;    // X is across the list, Y along it
  float Length() const;
  int ItemCount() const { return source_ ? source_->GetItemCount() : 0; }
  Range Visible() const;
  void Fill(Range);
  PooledCell& Spare(Range needed);

  Ref<Node> viewport_;
  Template<ICell> prototypeCell_;
  Ref<IRecyclableScrollRectDataSource> source_;
  std::vector<PooledCell> cellPool_;
  Range filled_;
};

}
