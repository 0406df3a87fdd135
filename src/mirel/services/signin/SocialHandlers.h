#pragma once
#include "mirel/services/signin/LoginAccount.h"
#include "pelto/service/BaseService.h"

namespace Pelto {
class AppleSignInManager;
class PlayGamesManager;
}

// One handler for each network by which the player can sign in. `SocialService` owns them.
namespace Mirel::Account {

struct InternalSocialLoginResponse {
  SocialLoginStatus Status{};
  std::optional<LoginAccount> ConflictLoginAccount;  // the other account that the network was linked to
};

class SocialHandler : public BaseService {
public:
  using BaseService::BaseService;

  virtual bool Supported() const = 0;  // it is offered on this device
  bool Connected() const;              // it is linked to the account on the server
  virtual bool CanLogout() const = 0;

  virtual Task<InternalSocialLoginResponse> Login() = 0;  // at the network, and then the link on the server
  virtual void Logout() {}                                // at the network only

  std::string LinkedId;  // the player's at the network, as the server knows it

protected:
  // The network's answer. The game doesn't count as paused while the network's sheet is in front of it.
  template <class T>
  Task<std::optional<T>> AskNetwork(Task<T> signIn);
  Task<InternalSocialLoginResponse> Link(UriCode, HttpData proof);
};

class PlayGamesHandler : public SocialHandler {
public:
  struct ServerAuthCode {
    SocialLoginStatus Status{};
    std::string Code;  // empty unless it is a success; never to be logged
  };

  using SocialHandler::SocialHandler;

  bool Supported() const override;
  bool CanLogout() const override { return false; }
  bool AppInstalled() const;
  bool SdkConnected() const;
  bool NotSynced() const;  // the account is linked to somebody else than who is signed in on the device
  const std::string& UserId() const { return userId_; }

  Task<SocialLoginStatus> Init();  // signs in silently
  void SetSilentLoginAllowed(bool);
  Task<InternalSocialLoginResponse> Login() override;
  Task<ServerAuthCode> GetNewServerAuthCode();
  void Forget();  // who is signed in on the device

private:
  PlayGamesManager& Manager() const;

  std::string userId_;
};

class FacebookHandler : public SocialHandler {
public:
  static constexpr double InitTimeoutSeconds = 6;

  using SocialHandler::SocialHandler;

  bool Supported() const override;
  bool CanLogout() const override { return true; }
  const std::string& UserId() const { return userId_; }

  Task<> Init();  // once; a network that takes longer goes on starting unobserved
  Task<InternalSocialLoginResponse> Login() override;
  void Logout() override;

  // For developers: it is offered whatever the configuration says.
  void ToggleForceShowButton(bool show);
  bool ForceShowButton() const { return forceShowButton_; }

private:
  bool initialized_ = false, forceShowButton_ = false;
  std::string userId_;
};

class GoogleSignInHandler : public SocialHandler {
public:
  using SocialHandler::SocialHandler;

  bool Supported() const override { return true; }
  bool CanLogout() const override { return true; }
  Task<InternalSocialLoginResponse> Login() override;
};

class AppleSignInHandler : public SocialHandler {
public:
  using SocialHandler::SocialHandler;

  bool Supported() const override;
  bool CanLogout() const override { return false; }
  const std::string& UserId() const { return userId_; }

  Task<> Init();
  Task<InternalSocialLoginResponse> Login() override;
  void Logout() override;
  void SaveAppleId();  // so that the next start knows who is signed in

private:
  AppleSignInManager& Manager() const;

  std::string userId_;
};

}
