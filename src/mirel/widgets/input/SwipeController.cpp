/*
 * Recognises sideways swipes from a pointer's press and release. BeginSwipe remembers the pointer
 * and the time, and EndSwipe compares the two end points; the path between them isn't looked at.
 */
#include "mirel/widgets/input/SwipeController.h"

#include "platform/frame/Engine.h"
#include "platform/input/HitTest.h"
#include "platform/scene/Canvas.h"

namespace Mirel {

namespace {

constexpr double MaxSwipeDuration = 1;  // in seconds

float MinSwipeDistance() { return Canvas::VisibleArea().Width / 3; }

}

void SwipeController::Init(std::function<void()> leftSwipeAction, std::function<void()> rightSwipeAction) {
  leftSwipeAction_ = std::move(leftSwipeAction);
  rightSwipeAction_ = std::move(rightSwipeAction);
  press_.Started = [this](const Pointer& pointer) { BeginSwipe(pointer); };
  press_.Released = [this](const Pointer& pointer) { EndSwipe(pointer); };
  press_.Enable(Owner());
  Enable();
}

void SwipeController::BeginSwipe(const Pointer& pointer) {
  // A new press drops the previous swipe, even if it lies outside this node, so only the pointer
  // pressed last can finish one.
  swipe_.reset();
  if (acceptsSwipes_ && Contains(Owner(), pointer.Position))
    swipe_ = Swipe{.PointerId = pointer.Id, .StartTime = Engine::Current().Time.Time()};
}

void SwipeController::EndSwipe(const Pointer& pointer) {
  if (!swipe_ || swipe_->PointerId != pointer.Id) return;
  double duration = Engine::Current().Time.Time() - swipe_->StartTime;
  swipe_.reset();

  Vec2 way = pointer.Position - pointer.PressedAt;
  bool sideways = std::abs(way.X) > std::abs(way.Y);
  // With a visible width of 390 at least 130 are needed: a way of (-150, 40) in 0.4 seconds is a
  // swipe to the left.
  if (!sideways || std::abs(way.X) < MinSwipeDistance() || duration > MaxSwipeDuration) return;
  if (auto action = way.X < 0 ? leftSwipeAction_ : rightSwipeAction_) action();
}

}
