#pragma once
#include <deque>
#include <functional>
#include <mutex>

namespace Platform {

// Several threads can take on this work, and it still runs in the order in which it was added.
class InOrder {
public:
  // Returns a function to run on another thread. When that returns, this work and all work added before it are done.
  std::function<void()> Add(std::function<void()> work);

  void Finish() {
    Add([] {})();
  }

private:
  void RunUntil(unsigned number);

  std::mutex waitingMutex_;
  std::mutex runMutex_;  // held by the thread that runs the work
  std::deque<std::function<void()>> waiting_;
  unsigned added_ = 0, done_ = 0;
};

}
