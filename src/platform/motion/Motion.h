#pragma once
#include <functional>
#include <memory>

#include "platform/motion/Curve.h"
#include "platform/motion/Ease.h"
#include "platform/task/Task.h"

namespace Platform {

class MotionState;

// Something that moves by itself: one property (see Animate) or a Sequence. It starts with the next picture, and ends
// with the object that it moves. So the functions that it calls may use that object. All copies control the same
// motion. A routine that waits for it continues however it ends:
//   co_await Animate(card).Scale(1.1f, 0.2f).With(Ease::OutBack);
class Motion {
public:
  Motion() = default;
  explicit Motion(std::weak_ptr<MotionState> state) : state_(std::move(state)) {}
  static Motion Start(std::shared_ptr<MotionState>);

  // Sets the ease. The default is OutQuad, and Linear for a sequence.
  Motion With(Ease) const;
  Motion With(Curve) const;
  Motion After(float seconds) const;
  // A negative number loops for ever; each loop begins with the first one's start values.
  Motion Loop(int times = -1) const;
  Motion BackAndForth() const;  // every second loop runs backwards, without calls
  Motion InRealTime() const;

  // Each of these replaces the previous function. A part of a looping sequence starts and completes in each loop.
  Motion OnStart(std::function<void()>) const;  // called before the start values are read
  Motion OnUpdate(std::function<void()>) const;
  Motion OnComplete(std::function<void()>) const;
  Motion OnKill(std::function<void()>) const;  // called whenever the motion ends, in any way

  bool Active() const;
  void Pause() const;
  void Play() const;
  void Restart() const;
  void Complete() const;  // jumps to the end and makes all remaining calls, once and in order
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
