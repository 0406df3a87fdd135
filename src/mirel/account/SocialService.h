#pragma once
#include "mirel/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"
#include "wire/Account.h"

namespace Mirel::Account {

// Signs the player in with an account he has elsewhere. None of them can be reached from here yet.
class SocialService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  Task<ServiceResponse<>> InitPlayGamesAndApple() { return Ready(Success()); }
  Task<ServiceResponse<>> InitFacebook() { return Ready(Success()); }

  void SetLinkedSocialNetworks(Wire::LinkedNetworksModel linked) { Linked = std::move(linked); }
  void KeychainWrite() {}
  void LogoutFromSdks() {}

private:
  Wire::LinkedNetworksModel Linked;  // on the server
};

}
