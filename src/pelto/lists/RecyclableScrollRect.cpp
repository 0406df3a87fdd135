#include "pelto/lists/RecyclableScrollRect.h"

#include "platform/motion/Animate.h"
#include "platform/object/Guarded.h"

namespace Pelto {

RecyclableScrollRect::RecyclableScrollRect(RecyclingSystem& cells, Node& viewport)
    : ScrollView(cells.Owner(), viewport), Cells(cells) {
  Vertical = Layout().Direction == DirectionType::Vertical;
  Horizontal = !Vertical;
}

void RecyclableScrollRect::Initialize(Ref<IRecyclableScrollRectDataSource> source) {
  Scrolling.Kill();
  StopMovement();
  MoveContent({});
  Cells->Show(std::move(source));
  LayoutNow();
  OnInitialized.Emit();
}

void RecyclableScrollRect::ReloadData() { Initialize(Cells->Source()); }

Vec2 RecyclableScrollRect::GetTargetCenteredPosition(int index) const {
  LayoutNow();
  Vec2 window = Viewport->Place.Size(), room = Content->Place.Size() - window;
  Vec2 start = Cells->PlaceOf(index).Center() - window / 2;
  auto within = [](float way, float most) { return std::clamp(way, 0.0f, std::max(most, 0.0f)); };
  return Vertical ? Vec2{0, within(start.Y, room.Y)} : Vec2{-within(start.X, room.X), 0};
}

void RecyclableScrollRect::SnapToIndex(int index) {
  Scrolling.Kill();
  StopMovement();
  MoveContent(GetTargetCenteredPosition(index));
}

Motion RecyclableScrollRect::ScrollToIndex(int index) {
  Scrolling.Kill();
  StopMovement();
  return Scrolling = Animate(*this)
                         .Between(Content->Place.AnchoredPosition(), GetTargetCenteredPosition(index),
                                  ScrollAnimationDuration, [this](Vec2 now) { MoveContent(now); })
                         .With(ScrollAnimationCurve);
}

bool RecyclableScrollRect::IsIndexVisible(int index) const {
  Rect cell = Cells->PlaceOf(index), window = Cells->Window();
  return cell.Overlaps(window);
}

void RecyclableScrollRect::TakeDown() { Cells->TakeDown(); }

bool RecyclableScrollRect::BeginDrag(const Pointer& pointer) {
  Scrolling.Kill();
  return ScrollView::BeginDrag(pointer);
}

}
