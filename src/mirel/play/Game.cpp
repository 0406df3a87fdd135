/*
 * Finds a game by its puzzle type; if two entries share a type, the first one counts.
 */
#include "mirel/play/Game.h"

namespace Mirel::Play {

const Game& GameCatalog::Of(PuzzleType type) const {
  auto found = std::ranges::find(All, type, &Game::Type);
  if (found == All.end()) throw std::out_of_range(fmt::format("GameMode não configurado. PuzzleType={}", int(type)));
  return *found;
}

}
