#pragma once

namespace Platform {

// The game's time. Waits and animations use it, time-outs of the network don't.
class Clock {
public:
  // Time and RealTime are seconds since the start. Delta and RealDelta are the seconds that the last frame took.
  double Time() const { return time_; }
  float Delta() const { return delta_; }
  double RealTime() const { return realTime_; }
  float RealDelta() const { return realDelta_; }

  float Scale = 1;

  // A longer frame counts as this long, so that animations don't jump after the window was dragged.
  static constexpr float LongestFrame = 0.1f;

  void Advance(float seconds);
  void Pass(double seconds);  // adds the time that the program slept between two frames

private:
  double time_ = 0, realTime_ = 0;
  float delta_ = 0, realDelta_ = 0;
};

}
