#pragma once
#include <optional>
#include <random>
#include <vector>

#include "platform/draw/Sprite.h"
#include "platform/draw/particles/Gradient.h"
#include "platform/geometry/Geometry.h"

namespace Platform {

class Painter;

// Each particle gets a random value from this range.
struct Range {
  float Min = 0, Max = 0;
  Range(float both = 0) : Min(both), Max(both) {}
  Range(float min, float max) : Min(min), Max(max) {}
};

struct ParticleStyle {
  Sprite::Ref Picture{};  // null for a round dot
  MinMaxGradient StartColor{};
  std::optional<MinMaxGradient> ColorOverLifetime{}, ColorBySpeed{};  // multiplied with the start colour
  Range SpeedOfColors{0, 1};

  int Burst = 20;  // particles at the start
  float Rate = 0;  // particles a second
  float Duration = 1;
  bool Loop = false;

  Range Lifetime{0.5f, 1};  // seconds
  Range Speed{100, 200};    // units a second
  Range Size{6, 12};
  float EndSize = 1;           // the part of its size that a particle has at its end
  Range Direction{0, 360};     // degrees, counterclockwise from the right
  Range Rotation{0}, Spin{0};  // degrees, and degrees a second
  Vec2 Gravity{};
};

class Emitter {
public:
  explicit Emitter(ParticleStyle style = {}, unsigned seed = 1) : Style(std::move(style)), random_(seed) {}

  void Play();
  void Stop() { playing_ = false; }  // existing particles fly on
  void Clear() { particles_.clear(); }
  void Step(float seconds);
  void Draw(Painter&, const Matrix&) const;

  bool IsAlive() const { return playing_ || !particles_.empty(); }
  std::size_t Count() const { return particles_.size(); }

  ParticleStyle Style;
  Vec2 Origin;

private:
  struct Particle {
    Vec2 Position, Velocity;
    float Age, Lifetime, Size, Rotation, Spin, Chance;
  };

  float Pick(Range);
  void Throw();
  Color PaintOf(const Particle&) const;

  std::vector<Particle> particles_;
  std::minstd_rand random_;
  bool playing_ = false;
  float playedSeconds_ = 0, particlesDue_ = 0;
};

}
