#pragma once
#include "mirel/services/signin/SocialHandlers.h"
#include "mirel/services/values/EventValues.h"
#include "pelto/boot/IBootable.h"

namespace Pelto {
class KeychainManager;
}

namespace Mirel::Account {

using Analytics::SocialConnectOrigin;

// Links the player's account to those that they have elsewhere, so that it can be found again on another device.
class SocialService : public BaseService, public IBootable {
public:
  explicit SocialService(const ServiceUtils&);

  // Neither fails, whatever the networks do.
  Task<ServiceResponse<>> InitPlayGamesAndApple();
  Task<ServiceResponse<>> InitFacebook();
  bool Initialized() const { return initialized_; }

  // These take one of the four networks. Any other type is an error.
  SocialHandler& Handler(SocialLoginType) const;
  bool Supported(SocialLoginType type) const { return Handler(type).Supported(); }
  bool Connected(SocialLoginType) const;      // linked, and supported on this device
  bool CheckLoggedIn(SocialLoginType) const;  // and nobody else is signed in to it on this device
  bool IsConnectedToAnyOtherThanFacebook() const;

  // To be shown to the player, whose game it opens. Empty if the server couldn't tell it yet.
  std::string NameAt(SocialLoginType) const;
  static std::string WithBreaks(std::string_view account);  // an address may go on in the next line after each sign
  LinkedNetworkConnections Links() const;
  void SetLinkedSocialNetworks(const LinkedNetworkConnections&);  // as the server knows them
  std::string GetSdkUserIds() const;                              // for developers: a line for each network

  // An account with `MustReboot` is not adopted here: `ApplicationService::SwitchAccount` does that.
  Task<ServiceResponse<SocialLoginResponse>> LoginToNetwork(SocialLoginType, SocialConnectOrigin);
  Task<ServiceResponse<>> Logout(SocialLoginType);  // unlinks it, too

  // On this device only, and done when they return. The links stay.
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
