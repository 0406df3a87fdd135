#pragma once
#include <functional>
#include <thread>

#include "platform/time/DateTime.h"

namespace Platform {

// Calls a function on the main thread once the wall clock has reached a time, also while the game is paused.
// Destroying the alarm before that time cancels it.
class Alarm {
public:
  Alarm(DateTime utc, std::function<void()> ring);

private:
  std::jthread thread_;
};

}
