#pragma once
#include "mirel/play/Game.h"

namespace Mirel::Sudoku {

Play::Game SudokuGame();

}
