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

  // What moves must not jump when a frame was held up: by a window that was dragged, or by a debugger.
  static constexpr float LongestFrame = 0.1f;

  void Advance(float seconds);
  void Pass(double seconds);  // between two frames

private:
  double ScaledTime = 0, UnscaledTime = 0;
  float ScaledDelta = 0, UnscaledDelta = 0;
};

}
