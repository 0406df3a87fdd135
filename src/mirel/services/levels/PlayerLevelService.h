#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"
#include "wire/Level.h"

namespace Mirel::Levels {

// What level the player has reached.
class PlayerLevelService : public BaseService {
public:
  using BaseService::BaseService;

  void SetLevel(Wire::PlayerLevelModel level) { Level = std::move(level); }
  // None before the first sign-in.
  const std::optional<Wire::PlayerLevelModel>& CurrentPlayerLevel() const { return Level; }

private:
  std::optional<Wire::PlayerLevelModel> Level;
};

}
