/*
 * Picks random positions in the world around a node and tries to keep them apart. PositionsAround
 * draws candidates with Draw, compares them by their distance to the positions already chosen, and
 * keeps the one with the most room.
 */
#include "pelto/effects/Spread.h"

#include <numbers>
#include <random>

#include "pelto/util/Lists.h"

#include "platform/scene/Canvas.h"

namespace Pelto {

namespace {

// Draws for one position, the first included. The limit ends the search in a crowded area, where
// the best candidate may still lie closer than `Close`.
constexpr int Tries = 6;
constexpr float Close = 10;

float Nearest(Vec2 point, const std::vector<Vec2>& others) {
  // Without other positions the distance is infinite, so the first draw is accepted at once.
  float least = std::numeric_limits<float>::infinity();
  for (Vec2 other : others) least = std::min(least, (point - other).Length());
  return least;
}

}

float Between(float low, float high) {
  return std::lerp(low, high, std::uniform_real_distribution<float>(0, 1)(Rng()));
}

std::vector<Vec2> SpreadSetup::PositionsAround(const Node& node, int amount) const {
  auto* canvas = node.FindAbove<Canvas>();
  // Turns canvas lengths into world lengths: at a scale of 0.01, a radius of 60 becomes 0.6.
  float unit = canvas ? canvas->RootCanvas().Place().Scale().X : 1;

  std::vector<Vec2> positions;
  while (int(positions.size()) < amount) {
    Vec2 best = Draw(node, unit);
    float room = Nearest(best, positions);
    for (int i = 1; i < Tries && room < Close * unit; i++) {
      Vec2 other = Draw(node, unit);
      float its = Nearest(other, positions);
      if (its <= room) continue;
      best = other;
      room = its;
    }
    positions.push_back(best);
  }
  return positions;
}

Vec2 SpreadSetup::Draw(const Node& node, float unit) const {
  Vec2 middle = node.Place.WorldArea().Center();
  if (SpreadType == Type::Circle) {
    // An offset of 90 and a slice of 180 give angles from 90 to 270 degrees, the left half.
    float angle = Between(AngleOffset, AngleOffset + AngleSlice) * std::numbers::pi_v<float> / 180;
    return middle + Vec2{std::cos(angle), std::sin(angle)} * (Between(InnerRadius, OuterRadius) * unit);
  }
  if (SpreadType == Type::RectArea) {
    auto part = [](float low, float high) {
      return Between(std::clamp(low, 0.0f, 1.0f), std::clamp(high, 0.0f, 1.0f));
    };
    Rect area = node.Place.WorldArea();
    return area.Min() + area.Size() * Vec2{part(MinAreaX, MaxAreaX), part(MinAreaY, MaxAreaY)};
  }
  // For Center each draw gives the same point, so all positions coincide.
  return middle;
}

}
