#pragma once
#include "pelto/lists/RecyclingSystem.h"
#include "platform/motion/Motion.h"
#include "platform/object/Signal.h"
#include "platform/ui/ScrollView.h"

namespace Pelto {

// Scrolls through any number of items. It has only as many cells as can be visible at once.
class RecyclableScrollRect : public ScrollView {
public:
  RecyclableScrollRect(RecyclingSystem&, Node& viewport);

  // Nothing is visible before this call. All cells are in place when it returns.
  void Initialize(Ref<IRecyclableScrollRectDataSource>);
  void ReloadData();       // shows the list from its beginning
  Signal<> OnInitialized;  // emitted a frame after Initialize and ReloadData, so that their caller can still subscribe

  void SnapToIndex(int);  // moves the item as near to the middle as possible
  Motion ScrollToIndex(int);
  Vec2 GetTargetCenteredPosition(int) const;  // the position of the content at which the item is in the middle
  bool IsIndexVisible(int) const;
  void TakeDown();

  CellLayout& Layout() const { return cells_->Layout; }  // changes take effect with the next reload
  float ScrollAnimationDuration = 0.3f;
  Curve ScrollAnimationCurve;

  bool BeginDrag(const Pointer&) override;

private:
  Task<> ReportInitialized();

  Ref<RecyclingSystem> cells_;
  Motion scrolling_;
};

template <std::derived_from<ICell> Cell>
class RecyclableScrollController : public Component, public IRecyclableScrollRectDataSource {
public:
  Ref<Pelto::RecyclableScrollRect> RecyclableScrollRect;

protected:
  virtual void SetCell(Cell&, int index) = 0;
  void Init() { RecyclableScrollRect->Initialize(*this); }  // must be called when the items are known

private:
  void SetCell(ICell& cell, int index) final { SetCell(static_cast<Cell&>(cell), index); }
};

}
