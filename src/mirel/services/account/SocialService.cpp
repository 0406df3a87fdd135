/*
 * Connects the player's account with Play Games, Apple, Facebook and Google through one handler
 * for each, which also holds the linked id. InitPlayGamesAndApple must finish first: until then
 * keychain writes and SDK logouts do nothing, and PlayerService recovers no account.
 * LoginToNetwork is the main path: the handler logs in, and then either the local account stays
 * and its links are refreshed, or a conflict that needs a reboot passes on the server's account.
 * PlayerService supplies the token and the refresh, and in return hands over the links it
 * receives.
 */
#include "mirel/services/account/SocialService.h"

#include "mirel/services/account/PlayerService.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/locale/LocaleService.h"
#include "mirel/services/missions/MissionsService.h"
#include "mirel/services/statistics/GameStatisticsService.h"
#include "mirel/services/values/MemberName.h"
#include "pelto/database/KeychainManager.h"
#include "platform/log/Log.h"
#include "platform/text/Letters.h"
#include "platform/text/Names.h"
#include "platform/text/Utf.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Account {

using Analytics::ConflictAccountResult;
using Analytics::MirelAnalyticsService;
using Wire::MirelApiEndpoint;
using enum SocialLoginType;

namespace {

// Stands for a link that exists but whose real id isn't known yet. NameAt turns it into an empty
// name, so it isn't shown to the player.
constexpr auto UnknownId = "placeHolder";

ServiceResponse<SocialLoginResponse> FailedLogin(SocialLoginType type, SocialLoginStatus status) {
  return {{status, type}, Failure(type)};
}

}

SocialService::SocialService(const ServiceUtils& utils)
    : BaseService(utils),
      PlayGamesHandler(std::make_shared<Account::PlayGamesHandler>(utils)),
      AppleSignInHandler(std::make_shared<Account::AppleSignInHandler>(utils)),
      FacebookHandler(std::make_shared<Account::FacebookHandler>(utils)),
      GoogleSignInHandler(std::make_shared<Account::GoogleSignInHandler>(utils)) {}

Task<ServiceResponse<>> SocialService::InitPlayGamesAndApple() {
  Keychain().ForceSynchronize();
  if (Supported(PlayGames))
    co_await PlayGamesHandler->Init();
  else if (Supported(AppleSignIn))
    co_await AppleSignInHandler->Init();
  // Set after the wait, so nobody takes the networks for ready while a handler is still starting.
  // It is set whatever came of the start.
  initialized_ = true;
  co_return Success();
}

Task<ServiceResponse<>> SocialService::InitFacebook() {
  co_await FacebookHandler->Init();
  co_return ServiceResponse<>(true, MirelApiEndpoint.LinkFacebook);
}

SocialHandler& SocialService::Handler(SocialLoginType type) const {
  switch (type) {
    case PlayGames: return *PlayGamesHandler;
    case Facebook: return *FacebookHandler;
    case AppleSignIn: return *AppleSignInHandler;
    case GoogleSignIn: return *GoogleSignInHandler;
    // The keychain, All and Unknown have no handler. Code that accepts ICloudKeychain must treat
    // it separately before it comes here, as Logout does.
    default: throw std::out_of_range(fmt::format("The SocialLoginType {} is no network.", int(type)));
  }
}

bool SocialService::Connected(SocialLoginType type) const { return Handler(type).Connected() && Supported(type); }

bool SocialService::CheckLoggedIn(SocialLoginType type) const {
  // Play Games can be connected but not yet synced. It then doesn't count as logged in, so
  // LoginToNetwork lets the player try again.
  return Connected(type) && !(type == PlayGames && PlayGamesHandler->NotSynced());
}

bool SocialService::IsConnectedToAnyOtherThanFacebook() const {
  return Connected(PlayGames) || Connected(AppleSignIn) || Connected(GoogleSignIn);
}

std::string SocialService::NameAt(SocialLoginType type) const {
  auto& id = Handler(type).LinkedId;
  return id == UnknownId ? "" : Shown(id);
}

// Inserts zero-width spaces so that a long account name can wrap. A break follows each sign, and
// each run of 20 letters or digits: "ana.silva" can break after the dot, and a name of 25 letters
// after the twentieth. Working on code points keeps letters of several bytes whole.
std::string SocialService::Shown(std::string_view account) {
  constexpr char32_t breakHere = 0x200B;
  constexpr int longestInOneLine = 20;
  std::u32string name;
  int inOneLine = 0;
  for (char32_t letter : ToCodePoints(ShownName(account))) {
    name += letter;
    bool isSign = !IsLetter(letter) && !IsDigit(letter);
    if (!isSign && ++inOneLine < longestInOneLine) continue;
    name += breakHere;
    inOneLine = 0;
  }
  return ToUtf8(name);
}

LinkedNetworkConnections SocialService::Links() const {
  return {.FacebookId = FacebookHandler->LinkedId,
          .AppleId = AppleSignInHandler->LinkedId,
          .GooglePlayGamesId = PlayGamesHandler->LinkedId,
          .GoogleSignInId = GoogleSignInHandler->LinkedId};
}

// Replaces all four ids, so the argument must be the full set of links and not just the one that
// changed.
void SocialService::SetLinkedSocialNetworks(const LinkedNetworkConnections& links) {
  GoogleSignInHandler->LinkedId = links.GoogleSignInId;
  AppleSignInHandler->LinkedId = links.AppleId;
  PlayGamesHandler->LinkedId = links.GooglePlayGamesId;
  FacebookHandler->LinkedId = links.FacebookId;
}

std::string SocialService::GetSdkUserIds() const {
  std::string lines;
  if (Supported(AppleSignIn)) lines += fmt::format("AppleSignInSdk: {}\n", OrEmptyValue(AppleSignInHandler->UserId()));
  if (Supported(PlayGames)) lines += fmt::format("PlayGamesSdk: {}\n", OrEmptyValue(PlayGamesHandler->UserId()));
  if (Supported(Facebook)) lines += fmt::format("FacebookSdk: {}\n", OrEmptyValue(FacebookHandler->UserId()));
  return lines;
}

Task<ServiceResponse<SocialLoginResponse>> SocialService::LoginToNetwork(SocialLoginType type,
                                                                         SocialConnectOrigin origin) {
  // Refused before the click is reported, so analytics counts only attempts that really start.
  if (CheckLoggedIn(type) || !Supported(type)) {
    auto reason = Supported(type) ? "Player already logged in." : "Login is not supported!";
    Log::Error("{} LoginType: {} Origin: {}", reason, MemberName(type), MemberName(origin));
    co_return FailedLogin(type, SocialLoginStatus::Unknown);
  }

  auto& analytics = GetService<MirelAnalyticsService>();
  analytics.social_login_connect_clicked(origin, type);
  auto [status, conflict] = co_await Handler(type).Login();
  if (status != SocialLoginStatus::Success) {
    analytics.social_login_fail(type, origin, status);
    co_return FailedLogin(type, status);
  }

  // A conflict alone doesn't decide: only one that asks for a reboot means that the server's
  // account wins. Otherwise the local account is kept, and analytics still learns that there was a
  // conflict.
  bool mustReboot = conflict && conflict->MustReboot;
  auto account = mustReboot ? *conflict : co_await KeepLocalAccount(type);
  if (!mustReboot) SetLinkedSocialNetworks(account.Links);
  GetService<Missions::MissionsService>().MarkOutOfDate();  // saving the progress is a mission
  analytics.social_login_success(type, origin,
                                 {.ConflictHappened = conflict.has_value(),
                                  .Choice = mustReboot ? ConflictAccountResult::Server : ConflictAccountResult::Local,
                                  .Id = account.AccountSummary.Id,
                                  .ServerAccountId = conflict ? conflict->AccountSummary.Id : Guid()});
  co_return Success(SocialLoginResponse{status, type, account});
}

// If the server can't be asked for the id of the new link, the next login brings it.
Task<LoginAccount> SocialService::KeepLocalAccount(SocialLoginType linked) {
  auto refreshed = co_await GetService<PlayerService>().RefreshPlayer();
  // Without an id the new link would look as if it didn't exist. Play Games knows its user id on
  // the device; the other networks get the placeholder until the server can be asked.
  if (refreshed.Fail()) Handler(linked).LinkedId = linked == PlayGames ? PlayGamesHandler->UserId() : UnknownId;
  co_return LoginAccount{.AccountSummary = GetService<Puzzle::GameStatisticsService>().GetAccountSummary(),
                         .Links = Links()};
}

Task<ServiceResponse<>> SocialService::Logout(SocialLoginType type) {
  // These two networks can't be logged out here, so the call fails before any SDK or server is
  // touched.
  if (type == PlayGames) co_return Failure(StepCode(MirelApiEndpoint.UnlinkGooglePlayGamesDebug));
  if (type == AppleSignIn) co_return Failure(StepCode(MirelApiEndpoint.UnlinkAppleDebug));

  if (type == ICloudKeychain)
    Keychain().ClearAllData();
  else
    Handler(type).Logout();
  // The keychain has no link on the server, so clearing it is enough to succeed.
  auto response = type == ICloudKeychain ? Success() : co_await Unlink(type);
  if (response.Ok()) GetService<MirelAnalyticsService>().social_login_logout(type);
  co_return response;
}

Task<ServiceResponse<>> SocialService::Unlink(SocialLoginType type) {
  // Every type but Facebook is taken for Google here, so Logout must have sorted out the others
  // first.
  auto call = type == Facebook ? MirelApiEndpoint.UnlinkFacebook : MirelApiEndpoint.UnlinkGoogleSignIn;
  if (!Handler(type).Connected()) co_return ServiceResponse<>(true, call);

  auto answer = co_await Api().Post<Wire::PlayerRefreshModel>(call);
  // The answer holds the links that remain, and they replace the local ones.
  if (answer.Ok()) SetLinkedSocialNetworks(*answer.Record);
  co_return answer;
}

void SocialService::LogoutFromSdks(SocialLoginType which) {
  if (!initialized_) return;
  if (which == All || which == Facebook) FacebookHandler->Logout();
  if ((which == All || which == AppleSignIn) && Supported(AppleSignIn)) AppleSignInHandler->Logout();
  if (which == All || which == ICloudKeychain) Keychain().ClearAllData();
  // Play Games is forgotten only when everything is logged out; asking for it alone does nothing.
  if (which == All && Supported(PlayGames)) PlayGamesHandler->Forget();
}

void SocialService::LogoutFromSdksExcept(SocialLoginType kept) {
  if (kept == All)
    throw std::logic_error(
        "Não é possível chamar este método passando All como exceção! Isso implicaria em deslogar de todos os SDKs, "
        "exceto todos.");
  // Logs out one type at a time, so the branches that need All don't run and Play Games stays as
  // it is.
  for (auto type : {Facebook, AppleSignIn, ICloudKeychain})
    if (type != kept) LogoutFromSdks(type);
}

KeychainManager& SocialService::Keychain() const { return *GetPluginManager<KeychainManager>(); }

// Stores what TryToRecover reads back when the device has no account of its own. PlayerService
// must have set its player before this is called, since the token is read from there.
void SocialService::KeychainWrite() {
  if (!initialized_ || !Keychain().Supported()) return;
  auto& locale = GetService<Locale::LocaleService>().Locale();
  Keychain().Write({.Token = GetService<PlayerService>().Player().AccountInfo.Token,
                    .Country = locale.Country ? locale.Country->Code : "",
                    .Language = locale.Language.Code});
}

}
