/*
 * Keeps the player's level before and after the latest gain, so that the difference can be
 * animated. SetLevel and RequestPlayerLevel make both equal, while UpdatePlayerLevel shifts the
 * current one into the previous. GetAdditionalXp doesn't store the new level itself but passes the
 * server's result on through OnAdditionalXp.
 */
#include "mirel/services/levels/PlayerLevelService.h"

#include "mirel/services/achievements/ExternalStatisticsGameService.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/calendar/CalendarService.h"
#include "mirel/services/coins/WalletService.h"
#include "mirel/services/levels/LatestDailyExpGained.h"
#include "pelto/database/SaveLater.h"
#include "pelto/database/Single.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Levels {

PlayerLevelUpAnimationData PlayerLevelService::GetLevelUpAnimationData() const {
  // Each function that sets the previous level also sets the current one, so this check covers
  // both.
  if (!previousPlayerLevel_) return {};
  return PlayerLevelUpAnimationData::Between(*previousPlayerLevel_, *currentPlayerLevel_, latestBonusXp_);
}

bool PlayerLevelService::ShouldShowLevelUpModal() const {
  return bool(GetService<Coins::WalletService>().GetLevelUpReceivable());
}

void PlayerLevelService::SetLevel(const Wire::PlayerLevelModel& level) {
  previousPlayerLevel_ = currentPlayerLevel_ = level;
  ReportDailyXp(level.TotalXp);
}

Task<ServiceResponse<Wire::PlayerLevelModel>> PlayerLevelService::RequestPlayerLevel() {
  auto answer = co_await Api().Post<Wire::PlayerLevelModel>(Wire::MirelApiEndpoint.PlayerLevelGet);
  // After a failure the known level stays and is returned with the failed answer.
  if (answer.Ok()) previousPlayerLevel_ = currentPlayerLevel_ = answer.Record;
  co_return ServiceResponse<Wire::PlayerLevelModel>(currentPlayerLevel_.value_or(Wire::PlayerLevelModel()), answer);
}

void PlayerLevelService::UpdatePlayerLevel(const Wire::XpComputeResultModel& gain) {
  // If the total goes from 100 to 130 and then to 150, only the last 20 are left to animate.
  previousPlayerLevel_ = std::exchange(currentPlayerLevel_, gain.Level);
  latestBonusXp_ = gain.BonusXp;
}

Task<ServiceResponse<Wire::XpComputeResultModel>> PlayerLevelService::GetAdditionalXp(int xpGained) {
  auto answer =
      co_await Api().Post<Wire::GiveMeXpResultModel>(Wire::MirelApiEndpoint.PlayerGiveMeXp, {{"xp", xpGained}});
  if (answer.Fail()) co_return Failure(answer);

  OnAdditionalXp.Emit(*answer.Record);
  co_return Success<const Wire::XpComputeResultModel&>(*answer.Record, answer);
}

Task<ServiceResponse<Wire::XpComputeResultModel>> PlayerLevelService::GetAdditionalXpFromPuzzle(
    int xpGained, std::shared_ptr<const BasePuzzle> puzzle) {
  auto response = co_await GetAdditionalXp(xpGained);
  // The puzzle is held by value, so it outlives the wait. The leaderboard gets the requested
  // amount, without any bonus.
  if (response.Ok() && Calendar::CalendarService::IsPuzzleFromToday(*puzzle))
    GetService<Account::ExternalStatisticsGameService>().AddXpLeaderBoardScore(xpGained);
  co_return response;
}

// Reports once a day how much experience the player has gained since the last report, with the date of that report.
void PlayerLevelService::ReportDailyXp(int totalXp) {
  auto today = WallClock::Today();
  auto stored = First<LatestDailyExpGained>(Documents());
  if (stored && stored->Date == today) return;

  // With 500 stored yesterday and 620 now, 120 is reported with yesterday's date, and 620 is
  // stored. Without a record, the whole total is reported with today's date.
  auto last = stored ? *stored : LatestDailyExpGained{.Date = today};
  GetService<Analytics::MirelAnalyticsService>().XpEarnedDaily(totalXp - last.LatestTotalXp, /*freshInstall=*/!stored,
                                                               last.Date);
  SaveLater(Utils.Database, std::make_shared<LatestDailyExpGained>(last.Id, today, totalXp));
}

}
