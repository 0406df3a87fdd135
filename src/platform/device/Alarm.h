#pragma once
#include <functional>
#include <thread>

#include "platform/time/DateTime.h"

namespace Platform {

// Calls a function on the main thread when the wall clock reaches a time, even if the game is paused. Destroying the
// alarm before that time cancels it.
class Alarm {
public:
  Alarm(DateTime utc, std::function<void()> ring);

private:
  std::jthread thread_;
};

}
