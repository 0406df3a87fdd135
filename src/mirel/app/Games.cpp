#include "mirel/app/Games.h"

#include "mirel/games/sudoku/SudokuGame.h"

namespace Mirel {

std::span<const Play::Game> AllGames() {
  static const Play::Game games[] = {
      Sudoku::SudokuGame(),
  };
  return games;
}

}
