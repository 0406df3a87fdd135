#include "platform/files/InOrder.h"

namespace Platform {

std::function<void()> InOrder::Add(std::function<void()> work) {
  std::lock_guard lock(Guard);
  Waiting.push_back(std::move(work));
  return [this, number = ++Added] { RunUntil(number); };
}

void InOrder::RunUntil(unsigned number) {
  std::lock_guard turn(Turn);
  while (Done < number) {
    std::unique_lock lock(Guard);
    auto next = std::move(Waiting.front());
    Waiting.pop_front();
    lock.unlock();

    next();
    Done++;
  }
}

}
