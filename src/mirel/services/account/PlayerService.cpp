/*
 * Finds or opens the player's account and keeps it on this device. LoadLocalAccount must run
 * first, because it loads the device record and any stored player. TryRegister then returns at
 * once if there is an account; otherwise it tries to recover one through Play Games or the
 * keychain, and registers a new one if the server knows none. Recovered and new accounts both end
 * in CreatePlayer, which stores the account, gives its token to the API and writes the keychain.
 */
#include "mirel/services/account/PlayerService.h"

#include "mirel/services/account/SocialService.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "pelto/database/KeychainManager.h"
#include "pelto/database/Single.h"
#include "wire/Account.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Account {

namespace {

Player ToPlayer(const Wire::PlayerRegisterModel& account) {
  return {account.Id, {account.Id, account.Token}, account.LastAction, DateTimeOffset(account.DateCreated)};
}

}

// Writes to the database only, so the account takes effect when LoadLocalAccount reads it
// afterwards.
void PlayerService::Keep(Database& documents, const Wire::PlayerRegisterModel& account) {
  Save(documents, std::make_shared<Account::Player>(ToPlayer(account)));
}

void PlayerService::LoadLocalAccount() {
  // The device record is created if it is missing, because GetDeviceData always needs its id. The
  // player stays null if none is stored, which is how HasPlayer knows that an account is still to
  // be found.
  device_ = FirstOrNew<Pelto::Device>(Documents());
  player_ = First<Account::Player>(Documents());
  if (HasPlayer()) Api().SetupToken(player_->AccountInfo.Token);
}

Task<ServiceResponse<>> PlayerService::TryRegister() {
  if (HasPlayer()) co_return ServiceResponse<>(true, Wire::MirelApiEndpoint.PlayerRegister);
  co_return co_await TryToRecover();
}

// Chooses one way and returns its task. Play Games goes before the keychain whenever its app is
// installed, and without initialized networks nothing can be recovered, so a new account is
// opened.
Task<ServiceResponse<>> PlayerService::TryToRecover() {
  auto& social = GetService<SocialService>();
  if (!social.Initialized()) return RegisterNewPlayer();
  if (social.PlayGamesHandler->AppInstalled()) return RecoverByPlayGames();

  auto kept = social.Keychain().Read();
  // A kept record whose token is still the default Guid counts as no record.
  if (!kept || kept->Token == Guid()) return RegisterNewPlayer();
  return RecoverPlayer(GetDeviceData().AddField("recoveryToken", kept->Token), SocialLoginType::ICloudKeychain);
}

// If no account can be recovered, the player gets a new one.
Task<ServiceResponse<>> PlayerService::RecoverByPlayGames() {
  auto playGames = GetService<SocialService>().PlayGamesHandler;
  if (!playGames->SdkConnected()) co_return co_await RegisterNewPlayer();

  auto [status, code] = co_await playGames->GetNewServerAuthCode();
  // Reported before the recovery, so this event tells how the Play Games login went, not whether
  // an account was found.
  ReportPlayGamesLogin(status);
  if (!code.empty()) {
    auto response = co_await RecoverPlayer(GetDeviceData().AddField("gpgAuthCode", code), SocialLoginType::PlayGames);
    // RecoverPlayer registers a new account itself if the server knows none, so Ok can also mean a
    // new account. After a failure, RegisterNewPlayer asks for another code instead of using this
    // one again.
    if (response.Ok()) co_return response;
    Log::Info("[PlayGames] Recover Failed!");
  }
  co_return co_await RegisterNewPlayer();
}

Task<ServiceResponse<>> PlayerService::RecoverPlayer(HttpData data, SocialLoginType type) {
  auto answer = co_await Api().Post<std::optional<Wire::PlayerRegisterModel>>(Wire::MirelApiEndpoint.PlayerRecovery,
                                                                              data, WithToken::No);
  if (answer.Fail()) co_return answer;
  // An answer without a record means that the server found no account for this data. A failed
  // request is returned above instead, so here it doesn't lead to a second account.
  if (!answer.Record) co_return co_await RegisterNewPlayer();

  ResolvePlayer(type, ToPlayer(*answer.Record));
  co_return answer;
}

// The networks stay linked: the player must be able to open this account with them again.
void PlayerService::ResolvePlayer(SocialLoginType foundBy, Account::Player remotePlayer) {
  // Neither value names a single network, so the call is refused before the stored account is
  // replaced.
  if (foundBy == SocialLoginType::Unknown || foundBy == SocialLoginType::All)
    throw std::logic_error(fmt::format("{} é um Login inválido!", foundBy == SocialLoginType::All ? "All" : "Unknown"));

  CreatePlayer(std::move(remotePlayer));
  if (foundBy == SocialLoginType::AppleSignIn) GetService<SocialService>().AppleSignInHandler->SaveAppleId();
  GetService<Analytics::MirelAnalyticsService>().player_recovered();
}

Task<ServiceResponse<>> PlayerService::RegisterNewPlayer() {
  auto data = GetDeviceData();
  // Counts 1000 megabytes to the gigabyte and keeps the fraction: 4096 becomes 4.096.
  data.AddField("memoryGb", Utils.DeviceInfo->MemoryMegabytes / 1000.0);
  auto& social = GetService<SocialService>();
  if (!social.Initialized() || !social.PlayGamesHandler->SdkConnected()) co_return co_await Register(data);

  auto [status, code] = co_await social.PlayGamesHandler->GetNewServerAuthCode();
  // Registration goes on without a code; the server then just isn't sent one.
  if (!code.empty()) data.AddField("gpgAuthCode", code);
  auto response = co_await Register(data);
  // If Play Games succeeded but the registration failed, the login is reported as FailedApi. In
  // all other cases the status goes out as Play Games gave it.
  ReportPlayGamesLogin(response.Fail() && status == SocialLoginStatus::Success ? SocialLoginStatus::FailedApi : status);
  co_return response;
}

Task<ServiceResponse<>> PlayerService::Register(HttpData data) {
  auto answer =
      co_await Api().Post<Wire::PlayerRegisterModel>(Wire::MirelApiEndpoint.PlayerRegister, data, WithToken::No);
  if (answer.Fail()) co_return answer;

  CreatePlayer(ToPlayer(*answer.Record));
  GetService<Analytics::MirelAnalyticsService>().player_created();
  co_return answer;
}

void PlayerService::ReportPlayGamesLogin(SocialLoginStatus status) {
  auto& analytics = GetService<Analytics::MirelAnalyticsService>();
  if (status == SocialLoginStatus::Success)
    analytics.social_login_success(SocialLoginType::PlayGames, SocialConnectOrigin::Boot,
                                   {.Choice = Analytics::ConflictAccountResult::Server});
  else
    analytics.social_login_fail(SocialLoginType::PlayGames, SocialConnectOrigin::Boot, status);
}

Task<ServiceResponse<>> PlayerService::RefreshPlayer() {
  auto answer = co_await Api().Post<Wire::PlayerRefreshModel>(Wire::MirelApiEndpoint.PlayerRefresh);
  if (answer.Ok()) GetService<SocialService>().SetLinkedSocialNetworks(*answer.Record);
  co_return answer;
}

Task<ServiceResponse<std::vector<Wire::PlayerTesteAbGrupo>>> PlayerService::GetAbGroups() {
  auto answer = co_await Api().Post<Wire::PlayerAbTestModel>(Wire::MirelApiEndpoint.PlayerAbGroups);
  if (answer.Fail()) co_return Failure(answer);
  co_return Success(answer.Record->Grupos);
}

Task<ServiceResponse<>> PlayerService::DebugOverrideCreatedDate(DateTime date) {
  auto answer = co_await Api().Post(Wire::MirelApiEndpoint.DebugOverrideCreatedDate, {{"date", DateTimeOffset(date)}});
  if (answer.Fail()) co_return answer;

  // The local copy changes only after the server has accepted the date, so the two stay alike if
  // the call fails.
  player_->DateCreated = DateTimeOffset(date);
  Save(Documents(), player_);
  co_return answer;
}

bool PlayerService::IsPlayerIdfaBlocked() const { return Utils.DeviceInfo->Idfa == Guid().ToString(); }

Task<ServiceResponse<>> PlayerService::EraseData() {
  co_return co_await Api().Post(Wire::MirelApiEndpoint.PlayerEraseData);
}

void PlayerService::CreatePlayer(Account::Player player) {
  auto session = Documents().CreateSession();
  // The old account is removed in the same session that saves the new one. If it stayed,
  // LoadLocalAccount, which takes the first player it finds, could load the wrong one at the next
  // start. With an equal id there is nothing to remove.
  if (player_ && player_->Id != player.Id) session.Remove(player_);
  player_ = std::make_shared<Account::Player>(std::move(player));
  session.Save(player_);
  // A failed write is only logged: the game goes on with the account in memory.
  if (auto done = session.Complete(); !done) Log::Error("The account could not be kept: {}", done.error().what());

  Api().SetupToken(player_->AccountInfo.Token);
  // Comes last, because KeychainWrite reads the token back through Player().
  GetService<SocialService>().KeychainWrite();
}

// Needs the record that LoadLocalAccount has loaded. The two push addresses may still be empty at
// this point.
HttpData PlayerService::GetDeviceData() const {
  auto& device = *Utils.DeviceInfo;
  return {
      {"deviceId", device_->Id},          {"pushId", PushId},
      {"firebasePushId", FirebasePushId}, {"model", device.Model},
      {"type", device.PhoneOrTablet},     {"osVersion", device.OsVersion},
      {"hardwareId", device.HardwareId},  {"idfa", device.Idfa},
  };
}

}
