#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Pelto {
class ConsentManagerPlatform;
}

namespace Mirel::Consent {

// Asks whether ads may be personalised, at the start and from the settings.
class ConsentManagerPlatformService : public BaseService, public IBootable {
public:
  explicit ConsentManagerPlatformService(const ServiceUtils&);

  // Fails at most once in a run. Then the player can play without having agreed, and is asked at a later start.
  Task<ServiceResponse<>> TryShowConsentForm();
  Task<ServiceResponse<>> ShowPrivacyOptionsForm();  // the new answer counts from the next ad on

  bool HasUserConsent() const;  // false until the player has agreed

  const std::shared_ptr<Pelto::ConsentManagerPlatform> ConsentManagerPlatform;

private:
  Task<bool> ShowConsentFormIfRequired();
  Task<ServiceResponse<>> AskAgain();

  bool failedOnce_ = false;
  Task<ServiceResponse<>> privacyOptions_ = Ready(Success());
};

}
