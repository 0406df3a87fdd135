#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"
#include "wire/Account.h"

namespace Mirel::Account {

// One of the networks by which the player can sign in.
struct SocialHandler {
  bool Supported = false;         // on this device
  std::optional<bool> Connected;  // with the player's account; not known before the login
};

// Signs the player in with an account he has elsewhere. None of them can be reached from here yet.
class SocialService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  Task<ServiceResponse<>> InitPlayGamesAndApple();
  Task<ServiceResponse<>> InitFacebook() { return Ready(Success()); }

  void SetLinkedSocialNetworks(Wire::LinkedNetworksModel);  // as the server knows them
  void KeychainWrite() {}
  void LogoutFromSdks() {}

  bool Initialized() const { return HandlersKnown; }
  SocialHandler FacebookHandler{.Supported = true}, PlayGamesHandler, AppleSignInHandler;

private:
  Wire::LinkedNetworksModel Linked;
  bool HandlersKnown = false;
};

}
