#include "mirel/games/sudoku/SudokuGame.h"

#include "mirel/games/sudoku/SudokuService.h"

namespace Mirel::Sudoku {

Play::Game SudokuGame() { return {.Type = Wire::PuzzleType::Sudoku, .AddServices = Play::AddServices<SudokuService>}; }

}
