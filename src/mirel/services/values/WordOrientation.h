/*
 * Converts a word's direction from the wire format; a value that is neither horizontal nor
 * vertical throws, so the conversion never returns `Unknown`.
 */
#pragma once
#include "mirel/services/Mirel.h"
#include "wire/puzzle/Position.h"

namespace Mirel {

enum class WordOrientation { Unknown, Vertical, Horizontal };

inline WordOrientation OrientationOf(Wire::DirectionModel direction) {
  if (direction == Wire::DirectionModel::Horizontal) return WordOrientation::Horizontal;
  if (direction == Wire::DirectionModel::Vertical) return WordOrientation::Vertical;
  throw std::out_of_range(fmt::format("{} é inválido", int(direction)));
}

}
