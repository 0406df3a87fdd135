/*
 * Changes the player's data on the server for testing. Each public method returns one response,
 * even where it takes several calls. Grant serves both kinds of amounts, and Unlink and UnlinkAll
 * call each other to handle either one network or all of them.
 */
#include "mirel/debug/DebugPlayerService.h"

#include "mirel/services/account/SocialService.h"
#include "mirel/services/missions/MissionsService.h"
#include "wire/Account.h"
#include "wire/api/DebugApiEndpoint.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Debug {

using Account::SocialLoginType;
using Wire::MirelApiEndpoint;

Task<ServiceResponse<>> DebugPlayerService::GrantCoins(int coins) {
  return Grant(Wire::DebugApiEndpoint::GrantCoins, coins);
}

Task<ServiceResponse<>> DebugPlayerService::GrantXp(int xp) { return Grant(Wire::DebugApiEndpoint::GrantXp, xp); }

Task<ServiceResponse<>> DebugPlayerService::Grant(UriCode call, int amount) {
  // There is nothing to add, so no call is made and the answer is a success.
  if (amount == 0) co_return Success();
  co_return co_await payments_.Post<void>(&Api(), call, {{"amount", amount}});
}

Task<ServiceResponse<>> DebugPlayerService::SetAbGroup(std::string testId, int group) {
  co_return co_await Api().Post(MirelApiEndpoint.DebugSetGrupoTestAb, {{"test", testId}, {"group", group}});
}

Task<ServiceResponse<>> DebugPlayerService::ForceMissionToCollect(Guid mission) {
  auto answer = co_await Api().Post(Wire::DebugApiEndpoint::ForceSetToCollect, {{"mission", mission}});
  // A failed change ends here. After that the answer is that of the fetch, so it can be a failure
  // though the mission has changed.
  if (answer.Fail()) co_return answer;
  co_return co_await GetService<Missions::MissionsService>().RequestFixedMissions();
}

Task<ServiceResponse<>> DebugPlayerService::Unlink(SocialLoginType type) {
  if (type == SocialLoginType::All) co_return co_await UnlinkAll();

  auto& social = GetService<Account::SocialService>();
  if (social.Handler(type).CanLogout()) co_return co_await social.Logout(type);

  auto call = type == SocialLoginType::PlayGames ? MirelApiEndpoint.UnlinkGooglePlayGamesDebug
                                                 : MirelApiEndpoint.UnlinkAppleDebug;
  auto answer = co_await Api().Post<Wire::PlayerRefreshModel>(call);
  if (answer.Fail()) co_return answer;
  // Done only after the server has agreed, so that a failed call leaves the game's own login as it
  // was.
  social.LogoutFromSdks(type);
  social.SetLinkedSocialNetworks(*answer.Record);
  co_return answer;
}

// If a network can't be unlinked, the others still are. The first failure is returned.
Task<ServiceResponse<>> DebugPlayerService::UnlinkAll() {
  using enum SocialLoginType;
  auto outcome = Success();
  // All must not be in this list, or Unlink would call back here without end.
  for (auto type : {PlayGames, Facebook, AppleSignIn, GoogleSignIn}) {
    if (!GetService<Account::SocialService>().Handler(type).Connected()) continue;
    auto response = co_await Unlink(type);
    // A failure stays put: if Facebook fails and AppleSignIn then works, Facebook's response is
    // returned. With no network connected it is still the first Success().
    if (outcome.Ok()) outcome = response;
  }
  co_return outcome;
}

}
