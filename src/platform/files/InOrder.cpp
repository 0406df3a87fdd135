/*
 * Queues work and runs it from the front, whichever returned function is called first. Each
 * function runs everything up to its own number, so it may find its work already done.
 */
#include "platform/files/InOrder.h"

namespace Platform {

std::function<void()> InOrder::Add(std::function<void()> work) {
  std::lock_guard lock(waitingMutex_);
  waiting_.push_back(std::move(work));
  return [this, number = ++added_] { RunUntil(number); };
}

void InOrder::RunUntil(unsigned number) {
  std::lock_guard turn(runMutex_);
  // If the third of three functions is called first, it runs 1, 2 and 3. The other two then find
  // done_ at 3 and return.
  while (done_ < number) {
    std::unique_lock lock(waitingMutex_);
    auto next = std::move(waiting_.front());
    waiting_.pop_front();
    // Add can queue more while the work runs.
    lock.unlock();

    next();
    done_++;
  }
}

}
