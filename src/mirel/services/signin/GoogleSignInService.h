#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Account {

enum class GoogleSignInState { Success = 1, Error, Canceled };

struct GoogleSignInResponse {
  GoogleSignInState Result{};
  std::string Token;  // for the server; it must never be logged
  std::string ErrorMessage;
};

// Asks the player to sign in with a web account, each time anew. A script controls its stand-in as "web-sign-in".
class GoogleSignInService : public BaseService {
public:
  GoogleSignInService(const ServiceUtils& utils, std::shared_ptr<const GoogleSignInOAuthConfig> config)
      : BaseService(utils), Config(std::move(config)) {}

  Task<GoogleSignInResponse> GetSignInToken();  // throws if another request is still waiting

  const std::shared_ptr<const GoogleSignInOAuthConfig> Config;  // identifies the game at the network

private:
  std::weak_ptr<void> request_;  // expires with the request
};

}
