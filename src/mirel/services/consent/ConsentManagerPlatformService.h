#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Pelto {
class ConsentManagerPlatform;
}

namespace Mirel::Consent {

// Whether ads may be chosen for the player: the advertisers' form, at the start and from the settings.
class ConsentManagerPlatformService : public BaseService, public IBootable {
public:
  explicit ConsentManagerPlatformService(const ServiceUtils&);

  // Fails at most once in a run: then the player is let in without having agreed, and asked another time.
  Task<ServiceResponse<>> TryShowConsentForm();
  Task<ServiceResponse<>> ShowPrivacyOptionsForm();  // the new choice holds for the next ad

  bool HasUserConsent() const;  // false until the player has agreed

  const std::shared_ptr<Pelto::ConsentManagerPlatform> ConsentManagerPlatform;

private:
  Task<bool> ShowConsentFormIfRequired();
  Task<ServiceResponse<>> AskAgain();

  bool failedOnce_ = false;
  Task<ServiceResponse<>> privacyOptions_ = Ready(Success());
};

}
