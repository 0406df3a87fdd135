#pragma once
#include <functional>
#include <future>
#include <type_traits>

#include "platform/frame/Engine.h"

// What a routine can wait for, besides other tasks: `co_await Seconds(0.5f);`
namespace Platform {

template <class Register>
struct Waiting {
  Register Enlist;

  bool await_ready() const { return false; }
  template <class Promise>
  void await_suspend(std::coroutine_handle<Promise> routine) {
    Enlist(Continuation(routine));
  }
  void await_resume() const {}
};

inline auto NextFrame() {
  return Waiting{[](Continuation c) { Engine::Current().Waits.NextFrame.push_back(std::move(c)); }};
}
// After layout and drawing.
inline auto EndOfFrame() {
  return Waiting{[](Continuation c) { Engine::Current().Waits.EndOfFrame.push_back(std::move(c)); }};
}
// Game time: stands still while the time scale is 0.
inline auto Seconds(double seconds) {
  return Waiting{[seconds](Continuation c) {
    auto& engine = Engine::Current();
    engine.Waits.AddMoment(engine.Waits.Scaled, engine.Time.Time() + seconds, std::move(c));
  }};
}
inline auto RealSeconds(double seconds) {
  return Waiting{[seconds](Continuation c) {
    auto& engine = Engine::Current();
    engine.Waits.AddMoment(engine.Waits.Real, engine.Time.RealTime() + seconds, std::move(c));
  }};
}
// Asked once a frame, from the next frame on.
inline auto Until(std::function<bool()> condition) {
  return Waiting{[condition = std::move(condition)](Continuation c) mutable {
    Engine::Current().Waits.Conditions.push_back({std::move(condition), std::move(c)});
  }};
}
// Until the program is restarted or ends.
inline auto Forever() {
  return Waiting{[](Continuation c) { Engine::Current().Waits.Forever.push_back(std::move(c)); }};
}

// Runs a plain function on another thread and comes back with its result. It gets copies, never references.
template <class Work>
Task<std::invoke_result_t<Work&>> InBackground(Work work) {
  using Result = std::invoke_result_t<Work&>;
  auto task = std::make_shared<std::packaged_task<Result()>>(std::move(work));
  auto outcome = task->get_future();
  co_await Waiting{[task](Continuation c) { Engine::Current().Background.Run([task] { (*task)(); }, std::move(c)); }};
  co_return outcome.get();
}

}
