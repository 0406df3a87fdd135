/*
 * Signs the player in to each network and links the result to the account on the server. A `Login`
 * runs in two steps: `AskNetwork` waits for the plug-in or service, and `Link` posts the proof it
 * returned. `StatusOf` translates the plug-ins' own results into the shared `SocialLoginStatus` in
 * between. The `Init` methods restore an earlier sign-in without a form and never link. `userId_`
 * is the user on this device, whereas `LinkedId` is the one the server knows, and the two can
 * differ.
 */
#include "mirel/services/signin/SocialHandlers.h"

#include "mirel/services/config/ConfigService.h"
#include "mirel/services/signin/FacebookService.h"
#include "mirel/services/signin/GoogleSignInService.h"
#include "mirel/services/signin/InTime.h"
#include "mirel/services/signin/SocialPrefs.h"
#include "pelto/app/BaseApplicationService.h"
#include "pelto/database/Single.h"
#include "pelto/plugins/AppleSignInManager.h"
#include "pelto/plugins/PlayGamesManager.h"
#include "platform/text/Names.h"
#include "platform/text/Text.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Account {

using Wire::MirelApiEndpoint;
using Status = SocialLoginStatus;

namespace {

// Each table translates the results of a network's plug-in, in the order of their values.
constexpr Status PlayGamesStatus[] = {Status::Unknown, Status::FailedSdk, Status::CancelledUser, Status::Success,
                                      Status::GoogleCloudFailed};
constexpr Status FacebookStatus[] = {Status::Unknown, Status::FailedSdk, Status::CancelledUser, Status::InvalidToken,
                                     Status::Success};
// `GoogleSignInState` starts at 1, so the first entry only covers a response whose result was
// never set.
constexpr Status GoogleStatus[] = {Status::Unknown, Status::Success, Status::FailedApi, Status::CancelledUser};
constexpr Status AppleStatus[] = {Status::Unknown, Status::Unsupported, Status::Success, Status::CancelledUser,
                                  Status::FailedSdk};

// The result's number is the index: Facebook's `InvalidToken` is 3 and picks `FacebookStatus[3]`.
// A new result value therefore needs an entry at the same position. No response, after a timeout
// or an exception, counts as `FailedSdk`.
template <class Response>
Status StatusOf(const std::optional<Response>& response, std::span<const Status> table) {
  return response ? table[std::size_t(response->Result)] : Status::FailedSdk;
}

InternalSocialLoginResponse Failed(Status status) { return {status}; }

}

bool SocialHandler::Connected() const { return !IsBlank(LinkedId); }

template <class T>
Task<std::optional<T>> SocialHandler::AskNetwork(Task<T> signIn) {
  auto skipPause = GetService<BaseApplicationService>().SkipPause();
  auto answer = co_await InTime(signIn);
  // Reached after a timeout or a failure too, since `InTime` turns both into an empty answer.
  skipPause->Unskip();
  co_return answer;
}

// `Success` means that the server answered, not that there is no conflict. Callers must look at
// `ConflictLoginAccount` as well.
Task<InternalSocialLoginResponse> SocialHandler::Link(UriCode call, HttpData proof) {
  auto answer = co_await Api().Post<Wire::PlayerSocialConnectModel>(call, proof);
  if (answer.Fail()) co_return Failed(Status::FailedApi);
  co_return InternalSocialLoginResponse{Status::Success, answer.Record->Conflict.transform(LoginAccount::From)};
}

PlayGamesManager& PlayGamesHandler::Manager() const { return *GetPluginManager<PlayGamesManager>(); }
bool PlayGamesHandler::Supported() const { return Manager().Supported(); }
bool PlayGamesHandler::AppInstalled() const { return Manager().PlayGamesAppInstalled(); }
bool PlayGamesHandler::SdkConnected() const { return Manager().PlayGamesConnected(); }
bool PlayGamesHandler::NotSynced() const {
  return Supported() && Connected() && PlayerName(LinkedId) != PlayerName(userId_);
}

Task<SocialLoginStatus> PlayGamesHandler::Init() {
  if (!Supported()) co_return Status::Unsupported;
  // Comes before the checks for a silent login, so the plug-in is initialized even if the player
  // has to sign in by hand.
  Manager().Initialize();

  auto prefs = First<SocialPrefs>(Documents());
  // Without stored preferences, silent login is allowed, as in a new `SocialPrefs`.
  bool allowed = !prefs || prefs->AllowGpgSilentLogin;
  if (!allowed || !AppInstalled()) co_return Status::SilentLoginNotConfigured;

  auto response = co_await InTime(Manager().Login({.Silent = true}));
  auto status = StatusOf(response, PlayGamesStatus);
  if (status == Status::Success) userId_ = response->UserId;
  co_return status;
}

void PlayGamesHandler::SetSilentLoginAllowed(bool allowed) {
  auto prefs = FirstOrNew<SocialPrefs>(Documents());
  // Writes only if the value changes. Allowing it on a new record saves nothing, which `Init`
  // reads the same way.
  if (std::exchange(prefs->AllowGpgSilentLogin, allowed) != allowed) Save(Documents(), prefs);
}

Task<InternalSocialLoginResponse> PlayGamesHandler::Login() {
  auto response = co_await AskNetwork(Manager().Login({.InstallPlayGames = true}));
  if (auto status = StatusOf(response, PlayGamesStatus); status != Status::Success) co_return Failed(status);

  // Kept even if linking fails afterwards, since the user is signed in on the device by then.
  userId_ = response->UserId;
  if (userId_.empty()) co_return Failed(Status::CancelledNotUser);
  co_return co_await Link(MirelApiEndpoint.LinkGooglePlayGames, {{"authCode", response->AuthenticationCode}});
}

void PlayGamesHandler::Forget() {
  Manager().Forget();
  userId_.clear();
}

Task<PlayGamesHandler::ServerAuthCode> PlayGamesHandler::GetNewServerAuthCode() {
  auto response = co_await InTime(Manager().GetNewServerAuthCode());
  auto status = StatusOf(response, PlayGamesStatus);
  // `response` may be empty, but then the status is `FailedSdk` and it isn't read.
  co_return ServerAuthCode{status, status == Status::Success ? response->AuthenticationCode : ""};
}

// A linked account keeps the network on offer even if the configuration hides the button.
bool FacebookHandler::Supported() const {
  return Connected() || GetService<Config::ConfigService>().Config().Global.ShowFacebookLoginButton || forceShowButton_;
}

Task<> FacebookHandler::Init() {
  // Set before the wait, so that `ToggleForceShowButton` doesn't start a second `Init`, for which
  // `FacebookService` would throw.
  initialized_ = true;
  auto response = co_await InTime(GetService<FacebookService>().Initialize(Settings().PrivateName), InitTimeoutSeconds);
  if (!response || !response->User) co_return;
  userId_ = response->User->Id;
  if (!Connected()) Logout();  // the user may still be signed in from an account that was only looked at
}

void FacebookHandler::ToggleForceShowButton(bool show) {
  forceShowButton_ = show;
  // Catches up on the start if the network wasn't offered before. The caller doesn't wait for it.
  if (!initialized_ && Supported()) Init().Detach();
}

Task<InternalSocialLoginResponse> FacebookHandler::Login() {
  auto response = co_await AskNetwork(GetService<FacebookService>().Login());
  if (auto status = StatusOf(response, FacebookStatus); status != Status::Success) co_return Failed(status);
  auto& user = response->User;
  if (!user) co_return Failed(Status::CancelledNotUser);

  userId_ = user->Id;
  auto linked = co_await Link(MirelApiEndpoint.LinkFacebook,
                              {{"facebookAccessToken", user->AccessToken}, {"facebookAuthToken", user->AuthToken}});
  // Sent only after a successful link, and without delaying the result.
  if (linked.Status == Status::Success) Api().Tell(MirelApiEndpoint.ConnectSocialAchievement).Detach();
  co_return linked;
}

// The user is signed out even if the account isn't linked, so that the next player isn't signed in as this one.
void FacebookHandler::Logout() {
  GetService<FacebookService>().Logout();
  userId_.clear();
}

// Keeps no user id, because `GetSignInToken` signs out of the network before it returns.
Task<InternalSocialLoginResponse> GoogleSignInHandler::Login() {
  auto response = co_await AskNetwork(GetService<GoogleSignInService>().GetSignInToken());
  if (auto status = StatusOf(response, GoogleStatus); status != Status::Success) co_return Failed(status);
  co_return co_await Link(MirelApiEndpoint.LinkGoogleSignIn, {{"gsiToken", response->Token}});
}

AppleSignInManager& AppleSignInHandler::Manager() const { return *GetPluginManager<AppleSignInManager>(); }
bool AppleSignInHandler::Supported() const { return Manager().Supported(); }

Task<> AppleSignInHandler::Init() {
  auto prefs = First<SocialPrefs>(Documents());
  auto appleId = prefs ? prefs->AppleId : "";
  // The stored id is adopted only if the plug-in confirms it in time. An empty answer doesn't
  // equal `true`, so `userId_` then stays empty.
  if (co_await InTime(Manager().Initialize(appleId)) == true) userId_ = appleId;
}

Task<InternalSocialLoginResponse> AppleSignInHandler::Login() {
  auto response = co_await AskNetwork(Manager().Login());
  if (auto status = StatusOf(response, AppleStatus); status != Status::Success) co_return Failed(status);

  userId_ = response->User.AppleId;
  // Stored before the link is made. If linking fails, `Logout` clears the id both here and in the
  // store.
  SaveAppleId();
  auto linked = co_await Link(MirelApiEndpoint.LinkApple, {{"identityToken", response->User.IdentityToken}});
  if (linked.Status != Status::Success) Logout();
  co_return linked;
}

void AppleSignInHandler::Logout() {
  Manager().Logout();
  // Must be cleared before `SaveAppleId`, which stores whatever `userId_` holds.
  userId_.clear();
  SaveAppleId();
}

void AppleSignInHandler::SaveAppleId() {
  auto prefs = FirstOrNew<SocialPrefs>(Documents());
  prefs->AppleId = userId_;
  Save(Documents(), prefs);
}

}
