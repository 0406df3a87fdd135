#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Account {

enum class GoogleSignInState { Success = 1, Error, Canceled };

struct GoogleSignInResponse {
  GoogleSignInState Result{};
  std::string Token;  // for the server: never to be logged
  std::string ErrorMessage;
};

// Asks the player for a web account. It remembers nobody. Its stand-in is "web-sign-in".
class GoogleSignInService : public BaseService {
public:
  GoogleSignInService(const ServiceUtils& utils, std::shared_ptr<const GoogleSignInOAuthConfig> config)
      : BaseService(utils), Config(std::move(config)) {}

  Task<GoogleSignInResponse> GetSignInToken();  // an error while another request is under way

  const std::shared_ptr<const GoogleSignInOAuthConfig> Config;  // by which the network knows the game

private:
  std::weak_ptr<void> request_;  // expires with the request
};

}
