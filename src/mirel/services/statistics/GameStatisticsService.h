/*
 * Keeps the statistics that the server sent, for other services to read.
 */
#pragma once
#include "mirel/services/statistics/PlayerStatistics.h"
#include "mirel/services/values/AccountSummary.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Puzzle {

class GameStatisticsService : public BaseService {
public:
  explicit GameStatisticsService(const ServiceUtils&);

  // Replaces the whole object, so changes made to the earlier statistics are lost.
  void SetStatistics(const Wire::PlayerStatisticsModel& model) { CurrentStatistics = PlayerStatistics(model); }
  Account::AccountSummary GetAccountSummary() const;

  // Built from an empty model because the default constructor would leave out the games, and
  // GetGameStatistic would throw.
  PlayerStatistics CurrentStatistics{Wire::PlayerStatisticsModel()};  // all zero before the login
};

}
