/*
 * Moves the content of a recycled list, at once or as an animation, and leaves the filling of
 * cells to the RecyclingSystem's layout pass. Whatever sets a new position first kills the running
 * animation and stops the movement, because both would go on moving the content afterwards.
 */
#include "pelto/lists/RecyclableScrollRect.h"

#include "platform/frame/Wait.h"
#include "platform/motion/Animate.h"

namespace Pelto {

RecyclableScrollRect::RecyclableScrollRect(RecyclingSystem& cells, Node& viewport)
    : ScrollView(cells.Owner(), viewport), cells_(cells) {
  Vertical = Layout().Direction == DirectionType::Vertical;
  Horizontal = !Vertical;
}

void RecyclableScrollRect::Initialize(Ref<IRecyclableScrollRectDataSource> source) {
  scrolling_.Kill();
  StopMovement();
  MoveContent({});
  cells_->Show(std::move(source));
  // Runs the layout at once, so that the cells are filled before the caller continues.
  LayoutNow();
  Run(ReportInitialized());
}

Task<> RecyclableScrollRect::ReportInitialized() {
  co_await NextFrame();
  OnInitialized.Emit();
}

void RecyclableScrollRect::ReloadData() { Initialize(cells_->Source()); }

Vec2 RecyclableScrollRect::GetTargetCenteredPosition(int index) const {
  // The content's size is only right after a layout, and the limits below depend on it.
  LayoutNow();
  Vec2 window = Viewport->Place.Size(), room = Content->Place.Size() - window;
  Vec2 start = cells_->PlaceOf(index).Center() - window / 2;
  // Content shorter than the window gives a negative limit, which std::clamp must not get. With a
  // window of 600 and content of 2000, an item centred at 1000 gives 700, and one centred at 50
  // gives 0 instead of -250.
  auto within = [](float way, float most) { return std::clamp(way, 0.0f, std::max(most, 0.0f)); };
  return Vertical ? Vec2{0, within(start.Y, room.Y)} : Vec2{-within(start.X, room.X), 0};
}

void RecyclableScrollRect::SnapToIndex(int index) {
  scrolling_.Kill();
  StopMovement();
  MoveContent(GetTargetCenteredPosition(index));
}

// The target is computed once, at the start. The motion is also kept here, so that a drag, a snap
// or a reload can end it.
Motion RecyclableScrollRect::ScrollToIndex(int index) {
  scrolling_.Kill();
  StopMovement();
  return scrolling_ = Animate(*this)
                          .Between(Content->Place.AnchoredPosition(), GetTargetCenteredPosition(index),
                                   ScrollAnimationDuration, [this](Vec2 now) { MoveContent(now); })
                          .With(ScrollAnimationCurve);
}

// True even if just a part of the item is inside the window.
bool RecyclableScrollRect::IsIndexVisible(int index) const {
  Rect cell = cells_->PlaceOf(index), window = cells_->Window();
  return cell.Overlaps(window);
}

void RecyclableScrollRect::TakeDown() { cells_->TakeDown(); }

bool RecyclableScrollRect::BeginDrag(const Pointer& pointer) {
  scrolling_.Kill();
  return ScrollView::BeginDrag(pointer);
}

}
