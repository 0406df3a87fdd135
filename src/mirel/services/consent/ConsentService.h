#pragma once
#include "mirel/services/consent/ConsentRequestCooldown.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"
#include "wire/Account.h"

namespace Mirel::Consent {

class ConsentService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void LoadConsentCooldown();
  // Fails at most once in a run. Then the player can play without having accepted, and is asked at a later start.
  Task<ServiceResponse<>> TryRequestConsent();
  Task<ServiceResponse<>> TryAcceptConsent();

  void DebugResetCooldown();  // the next start asks the server again; does nothing in production

  // The terms are never shown without their text.
  bool ShouldShow() const { return consent_ && consent_->Show && !description_.empty(); }
  const std::string& GetDescription() const { return description_; }
  Task<ServiceResponse<std::string>> GetPrivacyPolicyUrl() { return UrlOf(&Wire::ConsentModel::PrivacyPolicyUrl); }
  Task<ServiceResponse<std::string>> GetTermsOfServiceUrl() { return UrlOf(&Wire::ConsentModel::TermsOfServiceUrl); }

private:
  Task<ServiceResponse<>> RequestConsent();
  Task<ServiceResponse<>> GetConsentDescription(bool isUpdate);
  Task<ServiceResponse<std::string>> UrlOf(std::string Wire::ConsentModel::* page);
  void RestartCooldown();

  std::shared_ptr<ConsentRequestCooldown> cooldown_;
  std::optional<Wire::ConsentModel> consent_;
  std::string description_;
  bool consentFailedOnceOnBoot_ = false;
};

}
