#pragma once
#include <string>

#include "pelto/service/PluginManagers.h"
#include "platform/task/Task.h"

namespace Platform {
class SignInNetwork;
}

namespace Pelto {

enum class PlayGamesLoginResult { Unknown, Failed, Cancelled, Success, AuthCodeFailed };
enum class PlayGamesAchievementResult { Ok = 1, Error, NotAuthenticated };

struct PlayGamesResponse {
  PlayGamesLoginResult Result{};
  std::string AuthenticationCode;  // for the server; must never be logged
  std::string UserId;
};

struct PlayGamesLoginOptions {
  bool InstallPlayGames = false;  // installs a missing app; if false, a missing app is an error
  bool Silent = false;
};

// The device's games service, for signing in and for achievements. Players can't sign out of it.
//
//   stand-in         fail                      refuse
//   games-app        is not installed          is not installed
//   games-sign-in    error                     cancelled
//   games-code       no code for the server    no code for the server
class PlayGamesManager : public Object, public IPluginManager {
public:
  PlayGamesManager();

  bool Supported() const override { return supported_; }
  bool PlayGamesAppInstalled() const;
  bool PlayGamesConnected() const;

  void Initialize();
  Task<PlayGamesResponse> Login(PlayGamesLoginOptions);
  void Forget();                                   // forgets who is signed in, for a player who has erased everything
  Task<PlayGamesResponse> GetNewServerAuthCode();  // the response has no user id

  Task<PlayGamesAchievementResult> IncrementAchievement(std::string achievementId);  // adds one step
  Task<PlayGamesAchievementResult> ReportAchievement(std::string achievementId, float progress);

private:
  std::shared_ptr<SignInNetwork> network_;
  bool supported_;
  bool initialized_ = false;
};

}
