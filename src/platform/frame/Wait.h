#pragma once
#include <functional>
#include <future>
#include <type_traits>

#include "platform/task/Task.h"

// What a routine can wait for, besides other tasks. An example is `co_await Seconds(0.5f);`.
namespace Platform {

class Waiting {
public:
  explicit Waiting(std::function<void(Continuation)> enlist) : enlist_(std::move(enlist)) {}

  bool await_ready() const { return false; }
  template <class Promise>
  void await_suspend(std::coroutine_handle<Promise> routine) {
    enlist_(Continuation(routine));
  }
  void await_resume() const {}

private:
  std::function<void(Continuation)> enlist_;
};

Waiting NextFrame();
Waiting EndOfFrame();     // after layout and drawing
Waiting Seconds(double);  // game time: stands still while the time scale is 0
Waiting RealSeconds(double);
Waiting Until(std::function<bool()> condition);   // checked from the next frame on; if it throws, the routine fails
Waiting Forever();                                // until the program is restarted or ends
Waiting OtherThread(std::function<void()> work);  // the work must not throw

// The function gets copies of its arguments, never references.
template <class Work>
Task<std::invoke_result_t<Work&>> InBackground(Work work) {
  using Result = std::invoke_result_t<Work&>;
  auto task = std::make_shared<std::packaged_task<Result()>>(std::move(work));
  auto outcome = task->get_future();
  co_await OtherThread([task] { (*task)(); });
  co_return outcome.get();
}

}
