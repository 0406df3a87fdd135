#pragma once
#include <deque>
#include <functional>
#include <mutex>

namespace Platform {

// Lets work that several threads take on happen in the order in which it was added.
class InOrder {
public:
  // What to run on another thread. It returns when this work is done, with all that was added before.
  std::function<void()> Add(std::function<void()> work);

  // Blocks until all the work added so far is done.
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
