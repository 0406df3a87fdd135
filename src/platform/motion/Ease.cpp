/*
 * Maps linear progress to eased progress. Each family is written once, as its In form, and Eased
 * derives the Out and InOut forms by mirroring and halving it.
 */
#include "platform/motion/Ease.h"

#include <cmath>
#include <numbers>

namespace Platform {

namespace {

constexpr float Pi = std::numbers::pi_v<float>;

// These compute the In forms. If `both` is true, Elastic and Back swing wider, since each form has only half the way.
using Family = float (*)(float t, bool both);

float Sine(float t, bool) { return 1 - std::cos(t * Pi / 2); }
float Quad(float t, bool) { return t * t; }
float Cubic(float t, bool) { return t * t * t; }
float Quart(float t, bool) { return t * t * t * t; }
float Quint(float t, bool) { return t * t * t * t * t; }
float Expo(float t, bool) { return std::exp2(10 * (t - 1)); }
float Circ(float t, bool) { return 1 - std::sqrt(1 - t * t); }

float Elastic(float t, bool both) {
  float period = both ? 0.45f : 0.3f;
  return -std::exp2(10 * (t - 1)) * std::sin((t - 1 - period / 4) * 2 * Pi / period);
}

// Starts by moving the wrong way: with the smaller overshoot the result is negative until t is
// about 0.63.
float Back(float t, bool both) {
  float overshoot = both ? 2.5949095f : 1.70158f;
  return t * t * ((overshoot + 1) * t - overshoot);
}

float Bounce(float t, bool) {
  float left = 1 - t;
  auto arc = [&](float middle, float floor) {
    float x = left - middle / 2.75f;
    return 1 - (7.5625f * x * x + floor);
  };
  if (left < 1 / 2.75f) return arc(0, 0);
  if (left < 2 / 2.75f) return arc(1.5f, 0.75f);
  if (left < 2.5f / 2.75f) return arc(2.25f, 0.9375f);
  return arc(2.625f, 0.984375f);
}

// A zigzag with peaks at 0.2, 0.6 and 1, and zeros at 0, 0.4 and 0.8.
float ThereAndBack(float t) { return 1 - std::abs(1 - std::fmod(5 * t, 2.0f)); }
float Flashes(float t, bool) { return t * ThereAndBack(t); }

// Must keep the order of the enum, because Eased computes the index from the number.
constexpr Family Families[] = {Sine, Quad, Cubic, Quart, Quint, Expo, Circ, Elastic, Back, Bounce, Flashes};

}

float Eased(Ease ease, float t) {
  // Some families miss the ends slightly, as Expo gives about 0.001 at 0. These two lines make
  // both ends exact.
  if (t <= 0) return 0;
  if (t >= 1) return 1;
  if (ease == Ease::Flash) return ThereAndBack(t);
  if (ease < Ease::InSine || ease > Ease::InOutFlash) return t;

  // OutBack is 27, which gives 25: family 8 is Back, and remainder 1 is the Out form.
  int number = int(ease) - (ease < Ease::Flash ? 2 : 3);  // Linear and Flash have only one form
  auto in = Families[number / 3];
  switch (number % 3) {
    case 0: return in(t, false);
    case 1: return 1 - in(1 - t, false);
    // For InOutQuad, 0.25 gives 0.5 * 0.5 / 2 = 0.125, and 0.75 gives the mirrored 0.875.
    default: return t < 0.5f ? in(2 * t, true) / 2 : 1 - in(2 - 2 * t, true) / 2;
  }
}

}
