#pragma once
#include "mirel/services/flame/PlayerFlameDomain.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Flame {

// The flame that burns as long as the player comes every day.
class FlameService : public BaseService {
public:
  using BaseService::BaseService;

  void SetFlame(const Wire::PlayerFlameModel&, DateTime today);
  const PlayerFlameData& GetFlameState() const { return PlayerFlame; }

private:
  PlayerFlameData PlayerFlame;
};

}
