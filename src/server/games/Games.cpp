#include "server/games/Games.h"

#include "server/games/crossword/Crossword.h"
#include "server/games/sudoku/Sudoku.h"

namespace Server {

std::span<const Game> Games() {
  static const Game games[] = {
      Crossword::Traditional(),
      Crossword::Mini(),
      Sudoku::TheGame(),
  };
  return games;
}

}
