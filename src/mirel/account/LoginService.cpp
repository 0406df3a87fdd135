#include "mirel/account/LoginService.h"

#include "mirel/account/PlayerService.h"
#include "mirel/account/SocialService.h"
#include "mirel/calendar/CalendarService.h"
#include "mirel/coins/PiggyBankService.h"
#include "mirel/coins/PrizeService.h"
#include "mirel/coins/WalletService.h"
#include "mirel/config/ConfigService.h"
#include "mirel/flame/FlameService.h"
#include "mirel/levels/PlayerLevelService.h"
#include "mirel/missions/MissionsService.h"
#include "mirel/puzzle/GameStatisticsService.h"
#include "mirel/puzzle/PlayTestOfferService.h"
#include "mirel/social/ProfileService.h"
#include "platform/time/WallClock.h"
#include "wire/Login.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Account {

Task<ServiceResponse<>> LoginService::Login() {
  constexpr auto call = Wire::MirelApiEndpoint.PlayerLogin;
  auto data = GetService<PlayerService>().GetDeviceData();
  data.AddField("dataDoPlayer", DateTimeOffset(WallClock::Today()));
  auto answer = co_await Api().Post<Wire::PlayerLoginModel>(call, data);
  if (answer.Fail()) co_return Failure(answer);

  UpdateServices(*answer.Record);
  co_return ServiceResponse<>(true, call);
}

// The configuration comes first: the others read it.
void LoginService::UpdateServices(const Wire::PlayerLoginModel& login) {
  GetService<SocialService>().KeychainWrite();
  GetService<Config::ConfigService>().SetConfig(login.Config);
  GetService<Levels::PlayerLevelService>().SetLevel(login.PlayerLevel);

  auto& profile = GetService<Social::ProfileService>();
  profile.SetCurrentFollowers(login.CurrentFollowers);
  profile.SetBootedWithProfile(login.HasCreatedProfile);

  GetService<Flame::FlameService>().SetFlame(login.PlayerChama, WallClock::Today());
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
