#pragma once
#include "wire/Record.h"

namespace Wire {

enum class DirectionModel { Horizontal, Vertical };

// Where a word lies on a board: its first cell, from 0, to the right and down.
struct PositionModel {
  int X = 0;
  int Y = 0;
  DirectionModel Direction{};
};
RECORD(PositionModel, X, Y, Direction)

}
