#pragma once
#include <span>
#include <string_view>

#include "drive/Play.h"

namespace Drive {

// How one game is won and lost. Its functions may read the puzzle in the scene; they move by presses and keys only.
// A move returns when the board is ready for the next one.
struct GamePlayer {
  std::string_view Name;   // as in `GameFacts`
  std::string_view Scene;  // of its board

  int (*MovesLeft)(Node& scene);  // good moves until it is won; 0 when it is won or lost
  void (*GoodMove)(Play&, Node& scene);
  void (*BadMove)(Play&, Node& scene) = nullptr;  // none if the game can't be lost
};

// Announces a game when the program starts. Each file in `games/` has one:
//
//   const RegisterGamePlayer Registered{{"sudoku", "Sudoku", EmptyCells, EnterRightDigit, EnterWrongDigit}};
struct RegisterGamePlayer {
  explicit RegisterGamePlayer(const GamePlayer&);
};

std::span<const GamePlayer> AllGamePlayers();

}
