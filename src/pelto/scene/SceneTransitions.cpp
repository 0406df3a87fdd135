/*
 * Lets one scene change run at a time. TryStart hands out a Turn, and destroying it calls
 * EndTransitioning, which posts NextTurn to wake a queued request later. While Busy() is true, a
 * surface over the canvas blocks presses and outside requests get null. Requests that stem from a
 * hook are recognised by the TaskOrigin number from RunningHook and queue in waiting_ instead.
 */
#include "pelto/scene/SceneTransitions.h"

#include "pelto/ui/Builder.h"
#include "pelto/ui/RaycastTarget.h"
#include "platform/frame/Engine.h"
#include "platform/frame/Wait.h"
#include "platform/log/Log.h"
#include "platform/scene/Canvas.h"
#include "platform/task/TaskOrigin.h"

namespace Pelto {

namespace {

// Alerts lie above this canvas, because a screen may need an answer to one before it can appear.
constexpr int BlockerOrder = 3000;

}

void SceneTransitions::Created() {
  auto blocker = Builder(Owner()).Child("InputBlocker");
  inputBlocker_ = blocker.Here;
  inputBlocker_->SetActive(false);
  blocker.Add<Canvas>(BlockerOrder);
  blocker.Filling("Surface").Add<RaycastTarget>();
}

Task<SceneTransitions::Turn> SceneTransitions::TryStart() {
  if (halted_) co_await Forever();
  if (Busy()) {
    int origin = TaskOrigin::Current();
    // A routine can outlive the hook that started it, so the numbers of hooks that ended during
    // this change count too.
    if (!runningHooks_.contains(origin) && !hooksEndedInChange_.contains(origin)) {
      Log::Info("{}", Refusal);
      co_return nullptr;
    }
    auto request = waiting_.emplace_back();
    Run(FailIfDeadlocked(request));
    co_await request.Wait();
  }
  transitioning_ = true;
  UpdateBlocker();
  // The deleter's shared pointer keeps this object's memory until EndTransitioning has run, even
  // if the component is gone by then.
  co_return Turn(this, {shared_from_this()});
}

// The check is repeated in every frame, because the hook may begin to wait for the request later.
Task<> SceneTransitions::FailIfDeadlocked(Completion<> request) {
  while (!request.Done()) {
    if (hookOfChange_ && request.Wait().HoldsUp(*hookOfChange_))
      request.Fail(std::make_exception_ptr(
          std::logic_error("A hook that runs during a scene change must not wait for another change.")));
    else
      co_await NextFrame();
  }
}

class SceneTransitions::RunningHook {
public:
  RunningHook(SceneTransitions& transitions, HookPhase phase)
      : transitions_(transitions), phase_(phase), origin_(++transitions.lastOrigin_) {
    transitions_.runningHooks_.insert(origin_);
  }
  RunningHook(const RunningHook&) = delete;
  ~RunningHook() {
    transitions_.runningHooks_.erase(origin_);
    if (transitions_.transitioning_) transitions_.hooksEndedInChange_.insert(origin_);
    if (phase_ == HookPhase::DuringChange) transitions_.hookOfChange_.reset();
  }

  Task<> Start(const std::function<Task<>()>& hook) {
    // The number must be current while hook() runs, so that a TryStart it leads to is recognised.
    TaskOrigin origin(origin_);
    auto task = hook();
    if (phase_ == HookPhase::DuringChange) transitions_.hookOfChange_ = task;
    return task;
  }

private:
  SceneTransitions& transitions_;
  HookPhase phase_;
  int origin_;
};

Task<> SceneTransitions::RunHook(std::function<Task<>()> hook, HookPhase phase) {
  if (halted_) co_await Forever();
  RunningHook running(*this, phase);
  co_await running.Start(hook);
  // Halt may have been called while the hook ran, and then its caller must not go on either.
  if (halted_) co_await Forever();
}

void SceneTransitions::Halt() {
  halted_ = true;
  UpdateBlocker();
}

void SceneTransitions::EndTransitioning() {
  transitioning_ = false;
  if (Gone()) return;
  hooksEndedInChange_.clear();
  // Requests that FailIfDeadlocked has failed are done, but left in the queue they would keep
  // Busy() true.
  std::erase_if(waiting_, [](auto& request) { return request.Done(); });
  UpdateBlocker();
  // The next change must not begin before the hook that follows this one has started.
  if (!waiting_.empty())
    Engine::Current().Waits.Post([self = Ref(*this)] {
      if (self) self->NextTurn();
    });
}

void SceneTransitions::NextTurn() {
  // Completing a request lets its TryStart set transitioning_, which ends the loop. If nobody
  // takes the turn, the next request gets it.
  while (!transitioning_ && !halted_ && !waiting_.empty()) {
    auto next = waiting_.front();
    waiting_.pop_front();
    next.Complete();
  }
  UpdateBlocker();
}

void SceneTransitions::UpdateBlocker() { inputBlocker_->SetActive(Busy()); }

}
