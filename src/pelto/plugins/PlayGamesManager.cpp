/*
 * Signs the player in to the games service, fetches a code for the server and reports
 * achievements. Login needs a prior Initialize; it signs in through network_ and then calls
 * GetNewServerAuthCode, which can also be called alone later for a fresh code. The achievement
 * calls need a signed-in player and answer NotAuthenticated otherwise.
 */
#include "pelto/plugins/PlayGamesManager.h"

#include "platform/device/AchievementBoard.h"
#include "platform/device/SignInNetwork.h"

namespace Pelto {

namespace {

StandIn App("games-app"), SignIn("games-sign-in"), ServerCode("games-code");

PlayGamesAchievementResult ResultOf(bool taken) {
  return taken ? PlayGamesAchievementResult::Ok : PlayGamesAchievementResult::Error;
}

}

PlayGamesManager::PlayGamesManager()
    : network_(std::make_shared<SignInNetwork>("google", SignIn)), supported_(SignInDevice::HasGamesService()) {}

bool PlayGamesManager::PlayGamesAppInstalled() const {
  // Without a games service the app counts as missing, whatever its planned outcome.
  return supported_ && App.Planned != Outcome::Fail && App.Planned != Outcome::Refuse;
}

bool PlayGamesManager::PlayGamesConnected() const { return network_->IsSignedIn(); }

void PlayGamesManager::Initialize() {
  if (!supported_) throw std::logic_error("This device has no games service.");
  initialized_ = true;
}

Task<PlayGamesResponse> PlayGamesManager::Login(PlayGamesLoginOptions options) {
  if (!initialized_) throw std::logic_error("Login executado antes do Manager ser inicializado.");
  // A missing app stops the login only if the caller hasn't set InstallPlayGames.
  if (!PlayGamesAppInstalled() && !options.InstallPlayGames)
    throw std::logic_error(
        "Nao é possivel fazer login sem ter instalado o PlayGamesApp. Faça a validação pela variável "
        "PlayGamesAppInstalled.");

  auto result = co_await (options.Silent ? network_->SignInSilently() : network_->SignIn());
  if (result == SignInNetwork::Result::Cancelled) co_return PlayGamesResponse{PlayGamesLoginResult::Cancelled};
  // Both early results come back without a code or user id.
  if (result == SignInNetwork::Result::Failed) co_return PlayGamesResponse{PlayGamesLoginResult::Failed};

  auto response = co_await GetNewServerAuthCode();
  // The user id is filled in even if the code failed, because the sign-in itself has succeeded by
  // then.
  response.UserId = network_->UserId();
  co_return response;
}

void PlayGamesManager::Forget() { network_->SignOut(); }

Task<PlayGamesResponse> PlayGamesManager::GetNewServerAuthCode() {
  bool granted = co_await ServerCode.Answer() == Outcome::Ok;
  // The connection is checked after the wait, since Forget may have signed the player out in the
  // meantime.
  if (!granted || !PlayGamesConnected()) co_return PlayGamesResponse{PlayGamesLoginResult::AuthCodeFailed};
  co_return PlayGamesResponse{PlayGamesLoginResult::Success, network_->Code()};
}

Task<PlayGamesAchievementResult> PlayGamesManager::IncrementAchievement(std::string achievementId) {
  if (!PlayGamesConnected()) co_return PlayGamesAchievementResult::NotAuthenticated;
  // Each call adds one step. Error here means that the board didn't take it, as opposed to a
  // player who isn't signed in.
  co_return ResultOf(co_await AchievementBoard::Current().Increment(achievementId, /*steps=*/1));
}

Task<PlayGamesAchievementResult> PlayGamesManager::ReportAchievement(std::string achievementId, float progress) {
  if (!PlayGamesConnected()) co_return PlayGamesAchievementResult::NotAuthenticated;
  // Sets the percentage itself and passes the progress on unchanged, where IncrementAchievement
  // adds to what is there.
  co_return ResultOf(co_await AchievementBoard::Current().SetPercentage(achievementId, progress));
}

}
