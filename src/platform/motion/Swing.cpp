#include "platform/motion/Swing.h"

#include <numbers>
#include <random>

namespace Platform {

namespace {

constexpr float Pi = std::numbers::pi_v<float>;

// Returns the number of legs, which is at least two: out and back.
int Legs(float vibrato, float seconds) { return std::clamp(int(vibrato * seconds), 2, 100); }

}

Swing::Swing(Vec2 by, float seconds, Punch punch) {
  int legs = Legs(punch.Vibrato, seconds);
  for (int i = 0; i < legs - 1; i++) {
    float strength = 1 - float(i) / float(legs);
    turns_.push_back(by * (i % 2 ? -strength * punch.Elasticity : strength));
  }
}

Swing::Swing(Vec2 by, float seconds, Shake shake) {
  static std::minstd_rand dice;
  std::uniform_real_distribution<float> stray(-shake.Randomness / 2, shake.Randomness / 2), any(0, 360);

  int legs = Legs(shake.Vibrato, seconds);
  float side = by.X != 0 && by.Y != 0 ? any(dice) : 0;  // a shake along one axis only has no random direction
  for (int i = 0; i < legs - 1; i++, side += 180) {
    float angle = (side + stray(dice)) * Pi / 180, strength = shake.FadeOut ? 1 - float(i) / float(legs) : 1;
    Vec2 way = by.X == 0 ? Vec2{0, std::cos(angle)} : Vec2{std::cos(angle), std::sin(angle)};
    turns_.push_back(by * way * strength);
  }
}

Vec2 Swing::At(float part) const {
  float way = std::clamp(part, 0.0f, 1.0f) * float(turns_.size() + 1);
  auto leg = std::min(size_t(way), turns_.size());
  float done = way - float(leg);

  if (leg == 0) return turns_[0] * std::sin(done * Pi / 2);  // the first leg starts at full speed
  Vec2 to = leg < turns_.size() ? turns_[leg] : Vec2{};
  return Lerp(turns_[leg - 1], to, (1 - std::cos(done * Pi)) / 2);
}

}
