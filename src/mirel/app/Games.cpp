#include "mirel/app/Games.h"

#include "mirel/games/crossword/CrosswordGame.h"
#include "mirel/games/sudoku/SudokuGame.h"

namespace Mirel {

std::span<const Play::Game> AllGames() {
  static const Play::Game games[] = {
      Crossword::CrosswordGame(),
      Crossword::MiniGame(),
      Sudoku::SudokuGame(),
  };
  return games;
}

}
