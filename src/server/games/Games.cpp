#include "server/games/Games.h"

#include "server/games/sudoku/Sudoku.h"

namespace Server {

std::span<const Game> Games() {
  static const Game games[] = {
      Sudoku::TheGame(),
  };
  return games;
}

}
