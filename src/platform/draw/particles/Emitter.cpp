/*
 * Simulates and draws short-lived particles. `Play` starts a run with a burst, `Step` moves
 * particles and throws new ones at a steady rate, and `Draw` changes nothing. Values picked in
 * `Throw` stay with the particle for life.
 */
#include "platform/draw/particles/Emitter.h"

#include <numbers>

#include "platform/draw/Painter.h"

namespace Platform {

void Emitter::Play() {
  playing_ = true;
  playedSeconds_ = particlesDue_ = 0;
  for (int i = 0; i < Style.Burst; ++i) Throw();
}

void Emitter::Step(float seconds) {
  for (Particle& particle : particles_) {
    particle.Age += seconds;
    particle.Velocity += Style.Gravity * seconds;
    particle.Position += particle.Velocity * seconds;
    particle.Rotation += particle.Spin * seconds;
  }
  // Erasing before throwing lets new particles start at age 0.
  std::erase_if(particles_, [](const Particle& particle) { return particle.Age >= particle.Lifetime; });
  if (!playing_) return;

  playedSeconds_ += seconds;
  // The fraction is carried over: at rate 30 and 60 steps a second, each step adds 0.5, so every
  // second step throws one.
  for (particlesDue_ += Style.Rate * seconds; particlesDue_ >= 1; --particlesDue_) Throw();
  if (playedSeconds_ < Style.Duration) return;
  if (Style.Loop)
    Play();
  else
    playing_ = false;
}

void Emitter::Draw(Painter& painter, const Matrix& place) const {
  auto glide = painter.Glide();
  for (const Particle& particle : particles_) {
    float size = particle.Size * std::lerp(1.0f, Style.EndSize, particle.Age / particle.Lifetime);
    Color paint = PaintOf(particle);
    if (!Style.Picture) {
      // A line without length shows as a round dot.
      painter.Line(place, particle.Position, particle.Position, size, paint);
      continue;
    }
    Matrix own = place * Matrix::Of(particle.Position, particle.Rotation, {1, 1});
    painter.Picture(own, {-size / 2, -size / 2, size, size}, *Style.Picture, {.Paint = paint});
  }
}

float Emitter::Pick(Range range) {
  // The distribution requires that its minimum isn't above its maximum.
  return std::uniform_real_distribution(range.Min, std::max(range.Min, range.Max))(random_);
}

void Emitter::Throw() {
  float angle = Pick(Style.Direction) * std::numbers::pi_v<float> / 180;
  Vec2 velocity = Vec2{std::cos(angle), std::sin(angle)} * Pick(Style.Speed);
  // Age is divided by this, so it must not be 0.
  float lifetime = std::max(0.01f, Pick(Style.Lifetime));
  particles_.push_back(
      {Origin, velocity, 0, lifetime, Pick(Style.Size), Pick(Style.Rotation), Pick(Style.Spin), Pick({0, 1})});
}

Color Emitter::PaintOf(const Particle& particle) const {
  Color paint = Style.StartColor.At(0, particle.Chance);
  if (Style.ColorOverLifetime) {
    paint = paint * Style.ColorOverLifetime->At(particle.Age / particle.Lifetime, particle.Chance);
  }
  if (Style.ColorBySpeed) {
    Range speeds = Style.SpeedOfColors;
    // Speeds of 100 to 200 map 150 to 0.5. The lower bound avoids a division by zero when both
    // ends are equal.
    float part = (particle.Velocity.Length() - speeds.Min) / std::max(speeds.Max - speeds.Min, 1e-6f);
    paint = paint * Style.ColorBySpeed->At(part, particle.Chance);
  }
  return paint;
}

}
