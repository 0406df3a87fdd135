#pragma once
#include "mirel/services/puzzle/OldGameModesInfo.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Puzzle {

// Knows which games are marked as new: those that came with an update and that the player hasn't opened yet.
class NewGameModeService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void LoadNewGames();
  bool IsNewGame(Wire::PuzzleType) const;
  void SetGameModeAsOld(Wire::PuzzleType);

private:
  std::shared_ptr<OldGameModesInfo> info_;
};

}
