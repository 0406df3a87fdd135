/*
 * Describes colours that change along a position, usually from 0 to 1, and pairs of them for
 * random variety.
 */
#pragma once
#include <vector>

#include "platform/geometry/Color.h"

namespace Platform {

class Gradient {
public:
  struct Key {
    float At;
    Color Paint;
  };

  Gradient(const Color& all = Color::White) : keys_{{0, all}} {}
  Gradient(const Color& start, const Color& end) : keys_{{0, start}, {1, end}} {}
  explicit Gradient(std::vector<Key> keys);  // the keys can be in any order

  Color At(float) const;
  const std::vector<Key>& All() const { return keys_; }

private:
  // Sorted and never empty, which `At` relies on.
  std::vector<Key> keys_;
};

// Two gradients. Each particle has a colour between them.
struct MinMaxGradient {
  MinMaxGradient(const Gradient& all = {}) : Min(all), Max(all) {}
  // C++ allows just one implicit conversion of its own types, so a plain colour needs this
  // constructor.
  MinMaxGradient(const Color& all) : MinMaxGradient(Gradient(all)) {}
  MinMaxGradient(const Gradient& min, const Gradient& max) : Min(min), Max(max) {}

  Color At(float at, float chance) const { return Lerp(Min.At(at), Max.At(at), chance); }

  Gradient Min, Max;
};

}
