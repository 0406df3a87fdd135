#pragma once
#include <functional>
#include <thread>

#include "platform/time/DateTime.h"

namespace Platform {

// Calls `ring` on the main thread, even if the game is paused. Destroying the alarm cancels it.
class Alarm {
public:
  Alarm(DateTime utc, std::function<void()> ring);

private:
  std::jthread thread_;
};

}
