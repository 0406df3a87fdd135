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

private:
  void RunUntil(unsigned number);

  std::mutex Guard;  // of the list
  std::mutex Turn;   // of the one who works it off
  std::deque<std::function<void()>> Waiting;
  unsigned Added = 0, Done = 0;
};

}
