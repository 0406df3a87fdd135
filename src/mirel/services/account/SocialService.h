#pragma once
#include "mirel/services/signin/SocialHandlers.h"
#include "mirel/services/values/EventValues.h"
#include "pelto/boot/IBootable.h"

namespace Pelto {
class KeychainManager;
}

namespace Mirel::Account {

using Analytics::SocialConnectOrigin;

// Links the player's account to other networks, with which the player can open it on another device too.
class SocialService : public BaseService, public IBootable {
public:
  explicit SocialService(const ServiceUtils&);

  // Both always succeed, even if a network fails or doesn't answer.
  Task<ServiceResponse<>> InitPlayGamesAndApple();
  Task<ServiceResponse<>> InitFacebook();
  bool Initialized() const { return initialized_; }

  // These functions take one of the four networks. Any other type is an error.
  SocialHandler& Handler(SocialLoginType) const;
  bool Supported(SocialLoginType type) const { return Handler(type).Supported(); }
  bool Connected(SocialLoginType) const;      // true if the network is supported here and linked to the account
  bool CheckLoggedIn(SocialLoginType) const;  // like Connected, but false if somebody else is signed in on this device
  bool IsConnectedToAnyOtherThanFacebook() const;

  // The name with which the player signs in there. Empty while the server hasn't told it.
  std::string NameAt(SocialLoginType) const;
  static std::string Shown(std::string_view account);  // with capitals; a line may break after each sign of an address
  LinkedNetworkConnections Links() const;
  void SetLinkedSocialNetworks(const LinkedNetworkConnections&);
  std::string GetSdkUserIds() const;  // a line for each network

  // If the response's account has `MustReboot`, the caller has to pass it on to `ApplicationService::SwitchAccount`.
  Task<ServiceResponse<SocialLoginResponse>> LoginToNetwork(SocialLoginType, SocialConnectOrigin);
  Task<ServiceResponse<>> Logout(SocialLoginType);  // also removes the link

  // Both sign out on this device only, and at once. The links stay.
  void LogoutFromSdks(SocialLoginType = SocialLoginType::All);
  void LogoutFromSdksExcept(SocialLoginType);

  KeychainManager& Keychain() const;
  void KeychainWrite();

  const std::shared_ptr<Account::PlayGamesHandler> PlayGamesHandler;
  const std::shared_ptr<Account::AppleSignInHandler> AppleSignInHandler;
  const std::shared_ptr<Account::FacebookHandler> FacebookHandler;
  const std::shared_ptr<Account::GoogleSignInHandler> GoogleSignInHandler;

private:
  Task<LoginAccount> KeepLocalAccount(SocialLoginType linked);
  Task<ServiceResponse<>> Unlink(SocialLoginType);

  bool initialized_ = false;
};

}
