#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Consent {

// The form of the advertisers. Without ads there is nothing to agree to.
class ConsentManagerPlatformService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  Task<ServiceResponse<>> TryShowConsentForm() { return Ready(Success()); }
  bool HasUserConsent() const { return false; }  // to ads that are chosen for the player
};

}
