#pragma once
#include <span>

#include "mirel/services/puzzle/PuzzleService.h"
#include "pelto/app/BaseApplication.h"

namespace Mirel::Play {

// All that the rest of the program knows of one game.
struct Game {
  Wire::PuzzleType Type{};

  // Registers the game's services and returns the one that brings its puzzles.
  Puzzle::PuzzleService& (*AddServices)(BaseApplication&, const ServiceUtils&) = nullptr;
};

// For `Game::AddServices`.
template <class PuzzleService, class... Others>
Puzzle::PuzzleService& AddServices(BaseApplication& application, const ServiceUtils& utils) {
  (application.AddService<Others>(utils), ...);
  return *application.AddService<PuzzleService>(utils);
}

}
