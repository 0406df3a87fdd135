/*
 * Builds a vertically scrolling window with a bar at its right edge. ScrollTo turns a piece's area
 * into an offset, MoveTo clamps and applies it, and UpdateScrollBar derives the thumb from it. A
 * larger offset shows content further down.
 */
#include "mirel/play/board/ScrollController.h"

#include "platform/layout/Layout.h"
#include "platform/motion/Animate.h"
#include "platform/ui/ScrollView.h"

namespace Mirel::Play {

ScrollController& ScrollController::Add(Builder& parent, const Stack& stack) {
  auto& view = *parent.Scrolling(stack).Here.FindAbove<ScrollView>();
  view.Elastic = false;
  Builder window(view.Owner());
  auto track = window.Pinned("ScrollBar", {{1, 0}, {1, 1}}, {5, -32}, {-6, 16});

  auto& scroll = window.Add<ScrollController>();
  scroll.view_ = view;
  scroll.thumb_ = track.Filling("Thumb").Boxed("dot", "faint").Here;
  scroll.thumb_->SetActive(false);
  view.OnValueChanged.Subscribe(scroll, [&scroll](Vec2) { scroll.UpdateScrollBar(); });
  return scroll;
}

Builder ScrollController::Content() const { return Builder(*view_->Content); }

void ScrollController::Enable() { view_->Vertical = true; }

void ScrollController::Disable() {
  view_->Vertical = false;
  view_->StopMovement();
}

Motion ScrollController::ScrollTo(const Node& piece, float margin, float seconds) {
  LayoutNow();
  auto& content = view_->Content->Place;
  auto area = piece.Place.WorldArea();
  float top = -content.FromWorld(area.Max()).Y - margin;
  float bottom = -content.FromWorld(area.Min()).Y + margin;
  // With no margin, a window 400 high at offset 0 and a piece from 500 to 560, the offset becomes
  // 560 - 400 = 160. The limit for the upper edge is applied last, so that edge wins if the piece
  // is higher than the window.
  float offset = std::max(content.AnchoredPosition().Y, bottom - Place().Size().Y);
  return MoveTo(std::min(offset, top), seconds);
}

float ScrollController::Range() const { return std::max(0.f, view_->Content->Place.Size().Y - Place().Size().Y); }

Motion ScrollController::MoveTo(float offset, float seconds) {
  move_.Kill();
  view_->StopMovement();
  offset = std::clamp(offset, 0.f, Range());
  if (seconds > 0)
    move_ = Animate(view_->Content).AnchoredY(offset, seconds);
  else
    view_->Content->Place.SetAnchoredPosition({0, offset});
  UpdateScrollBar();
  return move_;
}

void ScrollController::UpdateScrollBar() {
  bool scrolls = Range() >= 1;
  thumb_->SetActive(scrolls);
  if (!scrolls) return;

  auto& content = view_->Content->Place;
  // Anchors count from the bottom. At offset 200, with content 1000 high and a window of 400, the
  // thumb spans 0.4 to 0.8.
  float top = 1 - content.AnchoredPosition().Y / content.Size().Y;
  thumb_->Place.SetAnchors({{0, top - Place().Size().Y / content.Size().Y}, {1, top}});
}

}
