#pragma once
#include <functional>
#include <memory>

#include "platform/motion/Curve.h"
#include "platform/motion/Ease.h"
#include "platform/task/Task.h"

namespace Platform {

class MotionState;

// Something that moves by itself: one property (see Animate) or a Sequence. It starts with the next picture. It belongs
// to what it moves and ends with that, so the functions it calls may use that and whatever lives longer.
//
// This is a value: all copies control the same motion, and do nothing once it is over. A routine that waits for it goes
// on however it ends: `co_await Animate(card).Scale(1.1f, 0.2f).With(Ease::OutBack);`
class Motion {
public:
  Motion() = default;
  explicit Motion(std::weak_ptr<MotionState> state) : state_(std::move(state)) {}
  static Motion Start(std::shared_ptr<MotionState>);

  // How it runs. The default ease is OutQuad, and Linear for a sequence.
  Motion With(Ease) const;
  Motion With(Curve) const;
  Motion After(float seconds) const;
  Motion Loop(int times = -1) const;  // below 0: for ever. Each time starts where the first did.
  Motion BackAndForth() const;        // Every second time runs backwards, and makes no calls.
  Motion InRealTime() const;

  // One function each. A part of a sequence that loops starts and completes in each loop.
  Motion OnStart(std::function<void()>) const;  // before it looks where things are
  Motion OnUpdate(std::function<void()>) const;
  Motion OnComplete(std::function<void()>) const;
  Motion OnKill(std::function<void()>) const;  // at every end

  bool Active() const;
  void Pause() const;
  void Play() const;
  void Restart() const;
  void Complete() const;  // jumps to the end and does what was still to come, once and in order
  void Kill() const;      // leaves everything where it is

  bool await_ready() const { return !Active(); }
  template <class Promise>
  void await_suspend(std::coroutine_handle<Promise> routine) const {
    AddWaiting(Continuation(routine));
  }
  void await_resume() const {}

private:
  friend class Sequence;
  void AddWaiting(Continuation) const;

  std::weak_ptr<MotionState> state_;
};

}
