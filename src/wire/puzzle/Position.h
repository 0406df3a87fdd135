#pragma once
#include "wire/Record.h"

namespace Wire {

enum class DirectionModel { Horizontal, Vertical };

// The position of a word's first cell. It is counted from 0, to the right and downwards.
struct PositionModel {
  int X = 0;
  int Y = 0;
  DirectionModel Direction{};
};
RECORD(PositionModel, X, Y, Direction)

}
