#include "mirel/services/puzzle/NewGameModeService.h"

#include "pelto/database/Single.h"

namespace Mirel::Puzzle {

// To a new player no game is newer than the others.
void NewGameModeService::LoadNewGames() {
  OldGames = FirstOrNew<OldGameModesInfo>(Documents());
  if (!OldGames->OldGames.empty()) return;
  for (int game = 1; game <= int(Wire::PuzzleType::WordChain); game++)
    OldGames->OldGames.push_back(Wire::PuzzleType(game));
  Save(Documents(), OldGames);
}

}
