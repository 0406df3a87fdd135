/*
 * Marks games as new by keeping a stored list of known ones. LoadNewGames must run first, because
 * it sets the pointer that the other methods read.
 */
#include "mirel/services/puzzle/NewGameModeService.h"

#include "mirel/services/values/GameFacts.h"
#include "pelto/database/SaveLater.h"
#include "pelto/database/Single.h"

namespace Mirel::Puzzle {

// A new player sees no game marked as new.
void NewGameModeService::LoadNewGames() {
  info_ = FirstOrNew<OldGameModesInfo>(Documents());
  // A game added by a later update stays out of a list that is already filled, so IsNewGame finds
  // it.
  if (!info_->OldGames.empty()) return;
  for (const auto& game : AllGameFacts()) info_->OldGames.push_back(game.Type);
  SaveLater(Utils.Database, info_);
}

bool NewGameModeService::IsNewGame(PuzzleType type) const { return !std::ranges::count(info_->OldGames, type); }

void NewGameModeService::SetGameModeAsOld(PuzzleType type) {
  if (!IsNewGame(type)) return;
  info_->OldGames.push_back(type);
  SaveLater(Utils.Database, info_);
}

}
