#pragma once
#include <cmath>

namespace Platform {

// Draws a value after a target that may move: quickly from afar, softly near it, never swinging around it. It keeps
// its speed from frame to frame.
template <class Value>
struct Follower {
  Value Speed{};

  // `delay` is about how many seconds the value stays behind.
  Value Follow(Value now, Value target, float delay, float seconds) {
    if (delay <= 0) return Speed = {}, target;
    float rate = 2 / delay, fading = std::exp(-rate * seconds);
    Value distance = now - target, push = (Speed + distance * rate) * seconds;
    Speed = (Speed - push * rate) * fading;
    return target + (distance + push) * fading;
  }
};

}
