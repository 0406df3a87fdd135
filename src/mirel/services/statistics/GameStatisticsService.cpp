/*
 * Holds the player's current statistics and gathers an account summary from several services. The
 * constructor registers the record types, so they are known before this service's documents are
 * used.
 */
#include "mirel/services/statistics/GameStatisticsService.h"

#include "mirel/services/coins/WalletService.h"
#include "mirel/services/flame/FlameService.h"
#include "mirel/services/levels/PlayerLevelService.h"
#include "mirel/services/statistics/GameStatisticsRepository.h"
#include "mirel/services/values/PlayerFacts.h"
#include "platform/time/WallClock.h"

namespace Mirel::Puzzle {

GameStatisticsService::GameStatisticsService(const ServiceUtils& utils) : BaseService(utils) {
  GameStatisticsRepository::RegisterRecords(Documents());
}

Account::AccountSummary GameStatisticsService::GetAccountSummary() const {
  const auto& player = GetService<PlayerFacts>().Player();
  // The flame state can be absent, and the streak is then given as 0.
  auto flame = GetService<Flame::FlameService>().GetFlameState();
  return {.PuzzlesSolved = CurrentStatistics.TotalGamesPlayed,
          .ChamaStreak = flame ? flame->Streak : 0,
          .Coins = GetService<Coins::WalletService>().Coins(),
          .Level = GetService<Levels::PlayerLevelService>().CurrentPlayerLevel().value().Level,
          .Token = player.AccountInfo.Token,
          .LastAction = WallClock::Now(),
          .DateCreated = player.DateCreated.Date(),
          .Id = player.Id};
}

}
