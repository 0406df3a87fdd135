#pragma once
#include <span>
#include <string_view>

#include "drive/Play.h"

namespace Drive {

// These functions may read the puzzle, but move only with presses and keys. They return when the board is ready again.
struct GamePlayer {
  std::string_view Name;  // the name in `GameFacts`
  std::string_view Scene;

  int (*MovesLeft)(Node& scene);  // the number of good moves until the game is won; 0 if it has ended
  void (*GoodMove)(Play&, Node& scene);
  void (*BadMove)(Play&, Node& scene) = nullptr;  // null if the game can't be lost
};

// Registers a game when the program starts. Each file in `games/` has one of these:
//   const RegisterGamePlayer Registered{{"sudoku", "Sudoku", EmptyCells, EnterRightDigit, EnterWrongDigit}};
struct RegisterGamePlayer {
  explicit RegisterGamePlayer(const GamePlayer&);
};

std::span<const GamePlayer> AllGamePlayers();

}
