/*
 * Holds the shared, read-only OAuth configuration for signing in with Google, which is handed over
 * when the service is built.
 */
#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Account {

// Signs in with a Google account.
class GoogleSignInService : public BaseService {
public:
  GoogleSignInService(const ServiceUtils& utils, std::shared_ptr<const GoogleSignInOAuthConfig> config)
      : BaseService(utils), Config(std::move(config)) {}

private:
  std::shared_ptr<const GoogleSignInOAuthConfig> Config;
};

}
