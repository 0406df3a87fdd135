#pragma once
#include "mirel/services/puzzle/OldGameModesInfo.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Puzzle {

// Which games are new to the player: those that came with an update and were not opened since.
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
