#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"
#include "wire/Statistics.h"

namespace Mirel::Puzzle {

// How the player has done in each game.
class GameStatisticsService : public BaseService {
public:
  using BaseService::BaseService;

  void SetStatistics(Wire::PlayerStatisticsModel statistics) { CurrentStatistics = std::move(statistics); }

private:
  Wire::PlayerStatisticsModel CurrentStatistics;
};

}
