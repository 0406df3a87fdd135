#pragma once
#include <optional>
#include <random>
#include <vector>

#include "platform/draw/Sprite.h"
#include "platform/draw/particles/Gradient.h"
#include "platform/geometry/Geometry.h"

namespace Platform {

class Painter;

// Each particle takes a value of its own in between.
struct Range {
  float Min = 0, Max = 0;
  Range(float both = 0) : Min(both), Max(both) {}
  Range(float min, float max) : Min(min), Max(max) {}
};

struct ParticleStyle {
  Sprite::Ref Picture{};  // a round dot when there is none
  MinMaxGradient StartColor{};
  std::optional<MinMaxGradient> ColorOverLifetime{}, ColorBySpeed{};  // on top of the start colour
  Range SpeedOfColors{0, 1};

  int Burst = 20;  // at the start
  float Rate = 0;  // a second
  float Duration = 1;
  bool Loop = false;

  Range Lifetime{0.5f, 1};  // seconds
  Range Speed{100, 200};    // units a second
  Range Size{6, 12};
  float EndSize = 1;           // part of the size that is left in the end
  Range Direction{0, 360};     // degrees, counterclockwise from the right
  Range Rotation{0}, Spin{0};  // degrees, and degrees a second
  Vec2 Gravity{};
};

// Throws out particles. They move only when Step is called.
class Emitter {
public:
  explicit Emitter(ParticleStyle style = {}, unsigned seed = 1) : Style(std::move(style)), random_(seed) {}

  void Play();
  void Stop() { playing_ = false; }  // the particles that are flying go on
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
