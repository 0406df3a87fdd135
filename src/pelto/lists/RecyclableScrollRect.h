#pragma once
#include "pelto/lists/RecyclingSystem.h"
#include "platform/motion/Motion.h"
#include "platform/object/Signal.h"
#include "platform/ui/ScrollView.h"

namespace Pelto {

// Scrolls through any number of items with no more cells than can be seen at once.
class RecyclableScrollRect : public ScrollView {
public:
  RecyclableScrollRect(RecyclingSystem&, Node& viewport);

  // There is nothing to see before this. All cells are in place when it returns.
  void Initialize(Ref<IRecyclableScrollRectDataSource>);
  void ReloadData();       // from its beginning
  Signal<> OnInitialized;  // a frame after each of the two, so their caller can still subscribe

  void SnapToIndex(int);  // as near to the middle as it gets
  Motion ScrollToIndex(int);
  Vec2 GetTargetCenteredPosition(int) const;  // of the content
  bool IsIndexVisible(int) const;
  void TakeDown();  // of all cells

  CellLayout& Layout() const { return cells_->Layout; }  // may change until the next reload
  float ScrollAnimationDuration = 0.3f;
  Curve ScrollAnimationCurve;

  bool BeginDrag(const Pointer&) override;

private:
  Task<> ReportInitialized();

  Ref<RecyclingSystem> cells_;
  Motion scrolling_;
};

// Fills the cells of one list.
template <std::derived_from<ICell> Cell>
class RecyclableScrollController : public Component, public IRecyclableScrollRectDataSource {
public:
  Ref<Pelto::RecyclableScrollRect> RecyclableScrollRect;

protected:
  virtual void SetCell(Cell&, int index) = 0;
  void Init() { RecyclableScrollRect->Initialize(*this); }  // when there is something to show

private:
  void SetCell(ICell& cell, int index) final { SetCell(static_cast<Cell&>(cell), index); }
};

}
