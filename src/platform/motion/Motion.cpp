/*
 * Implements the handle through which callers configure and control a motion. The handle holds its
 * state weakly, so each call first locks it and does nothing if the state is gone. Setters go
 * through Told and return the same handle for chaining, while the control functions pass the work
 * on to MotionState.
 */
#include "platform/motion/Motion.h"

#include "platform/frame/Engine.h"
#include "platform/motion/MotionState.h"

namespace Platform {

namespace {

Motion Told(const Motion& motion, const std::weak_ptr<MotionState>& state, auto&& what) {
  if (auto known = state.lock()) what(*known);
  return motion;
}

}

// The handle must be made before the pointer is moved into the list. Without a living owner the
// state isn't added, so nothing advances it.
Motion Motion::Start(std::shared_ptr<MotionState> state) {
  Motion motion(state);
  if (state->Owner) Engine::Current().Motions.Add(std::move(state));
  return motion;
}

// Clears the motion's own curve, because MotionState::Done prefers a curve to the ease.
Motion Motion::With(Ease ease) const {
  return Told(*this, state_, [&](auto& state) {
    state.Shape = ease;
    state.OwnShape = nullptr;
  });
}

Motion Motion::With(Curve curve) const {
  return Told(*this, state_, [&](auto& state) { state.OwnShape = std::make_shared<Curve>(std::move(curve)); });
}

Motion Motion::After(float seconds) const {
  return Told(*this, state_, [&](auto& state) { state.Delay = std::max(seconds, 0.0f); });
}

// With 0 nothing is moved, but the functions for start and completion are still called.
Motion Motion::Loop(int times) const {
  return Told(*this, state_, [&](auto& state) { state.Times = times; });
}

Motion Motion::BackAndForth() const {
  return Told(*this, state_, [](auto& state) { state.BackAndForth = true; });
}

Motion Motion::InRealTime() const {
  return Told(*this, state_, [](auto& state) { state.RealTime = true; });
}

Motion Motion::OnStart(std::function<void()> action) const {
  return Told(*this, state_, [&](auto& state) { state.WhenStarted = std::move(action); });
}

Motion Motion::OnUpdate(std::function<void()> action) const {
  return Told(*this, state_, [&](auto& state) { state.WhenUpdated = std::move(action); });
}

Motion Motion::OnComplete(std::function<void()> action) const {
  return Told(*this, state_, [&](auto& state) { state.WhenCompleted = std::move(action); });
}

Motion Motion::OnKill(std::function<void()> action) const {
  return Told(*this, state_, [&](auto& state) { state.WhenEnded = std::move(action); });
}

// A paused motion or one that still waits for its delay counts as active.
bool Motion::Active() const {
  auto state = state_.lock();
  return state && !state->Over;
}

void Motion::Pause() const {
  if (auto state = state_.lock()) state->Paused = true;
}

void Motion::Play() const {
  if (auto state = state_.lock()) state->Paused = false;
}

void Motion::Restart() const {
  if (auto state = state_.lock()) state->Restart();
}

void Motion::Complete() const {
  if (auto state = state_.lock()) state->Complete();
}

void Motion::Kill() const {
  if (auto state = state_.lock()) state->End();
}

// A routine is stored only while the state exists. `co_await` checks Active first, so it doesn't
// suspend for a motion that is over.
void Motion::AddWaiting(Continuation routine) const {
  if (auto state = state_.lock()) state->Waiting.push_back(std::move(routine));
}

}
