/*
 * Sends the results still waiting, logs the player in and hands each part of the answer to the
 * service that keeps it. Nothing is updated unless the login succeeds, so after a failure the
 * services and loginDay_ stay as they were. The remembered day then tells IsFromAnotherDay whether
 * a new login is due.
 */
#include "mirel/services/login/LoginService.h"

#include "mirel/services/account/PlayerService.h"
#include "mirel/services/account/SocialService.h"
#include "mirel/services/calendar/CalendarService.h"
#include "mirel/services/coins/PiggyBankService.h"
#include "mirel/services/coins/WalletService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/flame/FlameService.h"
#include "mirel/services/levels/PlayerLevelService.h"
#include "mirel/services/missions/MissionsService.h"
#include "mirel/services/prizes/PrizeService.h"
#include "mirel/services/puzzle/PlayTestOfferService.h"
#include "mirel/services/puzzle/UnsentResultsService.h"
#include "mirel/services/social/ProfileService.h"
#include "mirel/services/statistics/GameStatisticsService.h"
#include "platform/time/WallClock.h"
#include "wire/Login.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Account {

Task<ServiceResponse<>> LoginService::Login() {
  // The server must know these results before it answers the login.
  co_await GetService<Puzzle::UnsentResultsService>().Send();

  constexpr auto call = Wire::MirelApiEndpoint.PlayerLogin;
  // The date is taken once, before the request. A login sent at 23:59 and answered at 00:01 thus
  // counts for the old day, and IsFromAnotherDay is true at once.
  auto today = WallClock::Today();
  auto data = GetService<PlayerService>().GetDeviceData();
  data.AddField("dataDoPlayer", DateTimeOffset(today));
  auto answer = co_await Api().Post<Wire::PlayerLoginModel>(call, data);
  if (answer.Fail()) co_return Failure(answer);

  UpdateServices(*answer.Record);
  loginDay_ = today;
  co_return ServiceResponse<>(true, call);
}

// Before the first login loginDay_ has its default value, which differs from today.
bool LoginService::IsFromAnotherDay() const { return loginDay_ != WallClock::Today(); }

// The configuration is updated first, because the other services read it.
void LoginService::UpdateServices(const Wire::PlayerLoginModel& login) {
  GetService<SocialService>().KeychainWrite();
  GetService<Config::ConfigService>().SetConfig(login.Config);
  // This also reports the experience gained since the last report, at most once a day.
  GetService<Levels::PlayerLevelService>().SetLevel(login.PlayerLevel);

  auto& profile = GetService<Social::ProfileService>();
  profile.SetCurrentFollowers(login.CurrentFollowers);
  profile.SetBootedWithProfile(login.HasCreatedProfile);

  // A login completes no puzzle, so the flame's data is replaced but its animation state doesn't
  // move on.
  GetService<Flame::FlameService>().SetFlame(login.PlayerChama, /*puzzleCompleted=*/false);
  GetService<Coins::PiggyBankService>().SetPiggyBank(login.PiggyBank);
  GetService<Coins::WalletService>().SetWallet(login.PlayerCarteira);
  GetService<Coins::PrizeService>().SetPrizes(login.PlayerPrizes);
  GetService<Puzzle::GameStatisticsService>().SetStatistics(login.PlayerStats);

  auto& missions = GetService<Missions::MissionsService>();
  missions.SetFixedMissionToCollect(login.HasAchievementToCollect);
  missions.SetCurrentSeasonalMission(login.PlayerMission);

  GetService<SocialService>().SetLinkedSocialNetworks(login);
  GetService<Calendar::CalendarService>().SetCurrentMonth(login.Calendar);
  GetService<Puzzle::PlayTestOfferService>().Init(login.PlayTest);
}

}
