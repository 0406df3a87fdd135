#pragma once
#include <cstdint>

namespace Platform {

// The game's time. Waits, tweens and animations follow it; network time-outs don't.
class Clock {
public:
  // Seconds since the start, and how many of them the last frame took.
  double Time() const { return ScaledTime; }
  float Delta() const { return ScaledDelta; }
  double RealTime() const { return UnscaledTime; }
  float RealDelta() const { return UnscaledDelta; }

  float Scale = 1;

  // While something moves, a window that was hidden or a stopped debugger must not make it jump.
  static constexpr float LongestFrame = 0.1f;

  void Advance(float seconds, bool moving = true);

private:
  double ScaledTime = 0, UnscaledTime = 0;
  float ScaledDelta = 0, UnscaledDelta = 0;
};

}
