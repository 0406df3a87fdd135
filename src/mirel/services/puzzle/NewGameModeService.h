#pragma once
#include "mirel/services/puzzle/OldGameModesInfo.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Puzzle {

// Which games are new to the player.
class NewGameModeService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void LoadNewGames();

private:
  std::shared_ptr<OldGameModesInfo> OldGames;
};

}
