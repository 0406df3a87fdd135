#pragma once
#include "mirel/services/signin/LoginAccount.h"
#include "pelto/service/BaseService.h"

namespace Pelto {
class AppleSignInManager;
class PlayGamesManager;
}

// Each network with which the player can sign in has a handler, which `SocialService` owns.
namespace Mirel::Account {

struct InternalSocialLoginResponse {
  SocialLoginStatus Status{};
  std::optional<LoginAccount> ConflictLoginAccount;  // set if the network is linked to another account
};

class SocialHandler : public BaseService {
public:
  using BaseService::BaseService;

  virtual bool Supported() const = 0;  // the network is offered on this device
  bool Connected() const;              // the network is linked to the account on the server
  virtual bool CanLogout() const = 0;

  virtual Task<InternalSocialLoginResponse> Login() = 0;  // signs in to the network, then links it on the server
  virtual void Logout() {}                                // signs out of the network; the link stays

  std::string LinkedId;  // the id of the linked user at the network, as the server sent it

protected:
  // Waits for the network's answer. While the network's form is open, the game doesn't count as paused.
  template <class T>
  Task<std::optional<T>> AskNetwork(Task<T> signIn);
  Task<InternalSocialLoginResponse> Link(UriCode, HttpData proof);
};

class PlayGamesHandler : public SocialHandler {
public:
  struct ServerAuthCode {
    SocialLoginStatus Status{};
    std::string Code;  // empty if the call failed; it must never be logged
  };

  using SocialHandler::SocialHandler;

  bool Supported() const override;
  bool CanLogout() const override { return false; }
  bool AppInstalled() const;
  bool SdkConnected() const;
  bool NotSynced() const;  // the user who is signed in on the device isn't the linked one
  const std::string& UserId() const { return userId_; }

  Task<SocialLoginStatus> Init();  // signs in without asking the player
  void SetSilentLoginAllowed(bool);
  Task<InternalSocialLoginResponse> Login() override;
  Task<ServerAuthCode> GetNewServerAuthCode();
  void Forget();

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

  // Called once. If the network takes longer than InitTimeoutSeconds, this returns and the network starts later.
  Task<> Init();
  Task<InternalSocialLoginResponse> Login() override;
  void Logout() override;

  // Offers the network even if the configuration doesn't.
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
  void SaveAppleId();  // stores the user, who is then still signed in at the next start

private:
  AppleSignInManager& Manager() const;

  std::string userId_;
};

}
