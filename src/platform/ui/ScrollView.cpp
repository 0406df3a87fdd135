#include "platform/ui/ScrollView.h"

#include "platform/frame/Engine.h"
#include "platform/object/Guarded.h"
#include "platform/scene/Camera.h"

namespace Platform {

namespace {

constexpr float Deceleration = 0.135f;  // the part of the velocity that is left after a second
constexpr float PullBack = 0.1f;        // after this many seconds, content that was pulled too far is mostly back
constexpr float Standstill = 3;         // units a second
constexpr float WheelStep = 120;

class Watcher : public Component {
public:
  explicit Watcher(std::function<void()> onChanged) : onChanged_(std::move(onChanged)) {}

protected:
  void Created() override { MindPlace(); }
  void PlaceChanged() override { onChanged_(); }

private:
  std::function<void()> onChanged_;
};

// Content that is pulled beyond its end moves less than the finger, and less the further it is pulled.
float Stretched(float beyond, float window) {
  float share = std::abs(beyond) * 0.55f / std::max(window, 1.0f);
  return std::copysign((1 - 1 / (share + 1)) * window, beyond);
}

}

Vec2 PointIn(const Node& node, const Pointer& pointer) {
  auto* camera = Camera::Main();
  return camera ? node.Place.FromWorld(camera->ToWorld(pointer.Position)) : Vec2{};
}

Vec2 ScrollView::Excess(Vec2 moved) const {
  Rect window = Viewport->Place.Area();
  Rect content = Content->Place.AreaIn(Viewport->Place);
  Vec2 low = content.Min() + moved, high = content.Max() + moved;

  // Content that is smaller than the window stays at the window's left and upper edge.
  auto beyond = [](float from, float to, float windowFrom, float windowTo, bool restsHigh) {
    if (to - from <= windowTo - windowFrom) return restsHigh ? to - windowTo : from - windowFrom;
    return from > windowFrom ? from - windowFrom : to < windowTo ? to - windowTo : 0;
  };
  return Allowed(
      {beyond(low.X, high.X, window.X, window.Max().X, false), beyond(low.Y, high.Y, window.Y, window.Max().Y, true)});
}

Vec2 ScrollView::NormalizedPosition() const {
  Vec2 room = Content->Place.Size() - Viewport->Place.Size();
  Rect window = Viewport->Place.Area();
  Rect content = Content->Place.AreaIn(Viewport->Place);
  return {room.X > 0 ? (window.X - content.X) / room.X : 0, room.Y > 0 ? (window.Y - content.Y) / room.Y : 1};
}

void ScrollView::SetNormalizedPosition(Vec2 to) {
  Vec2 room = Content->Place.Size() - Viewport->Place.Size();
  Vec2 way = (NormalizedPosition() - to) * Vec2{std::max(room.X, 0.0f), std::max(room.Y, 0.0f)};
  StopMovement();
  MoveContent(Content->Place.AnchoredPosition() + Allowed(way));
}

void ScrollView::KeepPositionIn(Vec2& position) {
  Content->Place.SetAnchoredPosition(position);
  OnValueChanged.Subscribe(*this, [this, &position](Vec2) { position = Content->Place.AnchoredPosition(); });
}

void ScrollView::MoveContent(Vec2 position) {
  if (position == Content->Place.AnchoredPosition()) return;
  Content->Place.SetAnchoredPosition(position);
  ReportChange();
}

void ScrollView::ReportChange() {
  reportedPosition_ = Content->Place.AnchoredPosition();
  OnValueChanged.Emit(NormalizedPosition());
}

void ScrollView::Created() {
  Content->Add<Watcher>([self = Ref(*this)] {
    if (self) self->WakeWhenMoved();
  });
}

// A view whose content rests needs no frames. It needs them again when other code moves or resizes the content.
void ScrollView::WakeWhenMoved() {
  if (!HasContent()) return;
  if (Content->Place.AnchoredPosition() != reportedPosition_ || Excess().Length() > 0.5f) WantFrames(true);
}

// True if the drag goes in a direction in which only an enclosing view scrolls.
bool ScrollView::LeavesToEnclosingView(Vec2 drag) const {
  bool sideways = std::abs(drag.X) > std::abs(drag.Y);
  auto follows = [&](const ScrollView* view) { return view && (sideways ? view->Horizontal : view->Vertical); };
  if (follows(this)) return false;
  for (auto* node = Owner().Parent(); node; node = node->Parent())
    if (follows(node->Find<ScrollView>())) return true;
  return false;
}

bool ScrollView::BeginDrag(const Pointer& pointer) {
  if (!HasContent() || LeavesToEnclosingView(pointer.Position - pointer.PressedAt)) return false;
  dragging_ = true;
  pointerId_ = pointer.Id;
  velocity_ = {};
  pointerStart_ = PointIn(*Viewport, pointer);
  ContentStart = lastFramePosition_ = Content->Place.AnchoredPosition();
  WantFrames(true);
  OnDown.Emit();
  return true;
}

void ScrollView::Drag(const Pointer& pointer) {
  if (pointer.Id != pointerId_ || !HasContent()) return;
  Vec2 way = Allowed(PointIn(*Viewport, pointer) - pointerStart_);
  Vec2 target = ContentStart + way;
  Vec2 beyond = Excess(target - Content->Place.AnchoredPosition());
  Vec2 window = Viewport->Place.Size();
  target -= beyond;
  if (Elastic) target += {Stretched(beyond.X, window.X), Stretched(beyond.Y, window.Y)};
  MoveContent(target);
}

void ScrollView::EndDrag(const Pointer& pointer) {
  if (pointer.Id != pointerId_) return;
  dragging_ = false;
  OnUp.Emit();
}

bool ScrollView::Scroll(const Pointer&, Vec2 by) {
  if (!HasContent()) return false;
  Vec2 way = Allowed({-by.X * WheelStep, -by.Y * WheelStep});
  if (way == Vec2{}) return false;  // returning false offers the wheel to an enclosing view
  velocity_ = {};
  MoveContent(Content->Place.AnchoredPosition() + way - Excess(way));
  return true;
}

void ScrollView::AfterEachFrame() {
  float seconds = Engine::Current().Time.RealDelta();
  if (!HasContent()) return WantFrames(false);
  if (seconds <= 0) return;

  Vec2 now = Content->Place.AnchoredPosition();
  if (dragging_) {
    // The speed is averaged, so that the last frame alone doesn't decide how far the content flies.
    velocity_ = Lerp(velocity_, (now - lastFramePosition_) / seconds, std::min(seconds * 10, 1.0f));
    lastFramePosition_ = now;
    return;
  }
  if (now != reportedPosition_) ReportChange();
  Settle(seconds);
}

void ScrollView::Settle(float seconds) {
  Vec2 beyond = Excess();
  if (beyond.Length() > 0.5f) {
    velocity_ = {};
    return MoveContent(Content->Place.AnchoredPosition() - beyond * std::min(seconds / PullBack, 1.0f));
  }
  if (beyond != Vec2{}) MoveContent(Content->Place.AnchoredPosition() - beyond);

  velocity_ = velocity_ * std::pow(Deceleration, seconds);
  if (velocity_.Length() < Standstill) {
    velocity_ = {};
    return WantFrames(false);
  }
  Vec2 way = velocity_ * seconds;
  MoveContent(Content->Place.AnchoredPosition() + way - (Elastic ? Vec2{} : Excess(way)));
}

void ScrollView::Disabled() {
  dragging_ = false;
  velocity_ = {};
  WantFrames(true);  // the content may move before the view is enabled again
}

}
