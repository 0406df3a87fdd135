/*
 * Runs the ad consent form at the start and the privacy options form on demand, and turns their
 * results into service responses. At the start the platform is initialised first; if that fails,
 * an answer saved in an earlier run stands in for the form. ShowConsentFormIfRequired saves that
 * answer as CmpInfo.
 */
#include "mirel/services/consent/ConsentManagerPlatformService.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/consent/CmpInfo.h"
#include "pelto/database/Single.h"
#include "pelto/plugins/ConsentManagerPlatform.h"
#include "platform/device/AdMediation.h"
#include "wire/api/MirelSupportCode.h"

namespace Mirel::Consent {

namespace {

ServiceResponse<> ResponseOf(bool ok) { return {ok, StepCode(Wire::MirelSupportCode::CmpGet)}; }

}

ConsentManagerPlatformService::ConsentManagerPlatformService(const ServiceUtils& utils)
    : BaseService(utils),
      ConsentManagerPlatform(
          std::make_shared<Pelto::ConsentManagerPlatform>(Disk().Now(), Settings().Environment != "production")) {}

Task<ServiceResponse<>> ConsentManagerPlatformService::TryShowConsentForm() {
  bool ok = false;
  if (co_await ConsentManagerPlatform->Init())
    ok = co_await ShowConsentFormIfRequired();
  else
    ok = First<CmpInfo>(Documents()) != nullptr;  // the player has answered the form in an earlier run
  // The first failure sets failedOnce_ and is returned as a failure; later ones count as success.
  // If `ok` is true the exchange isn't evaluated, so the one failure isn't used up.
  co_return ResponseOf(ok || std::exchange(failedOnce_, true));
}

Task<bool> ConsentManagerPlatformService::ShowConsentFormIfRequired() {
  auto form = co_await ConsentManagerPlatform->ShowConsentFormIfRequired();
  if (!form) co_return false;
  // Analytics gets the answer only if the form was on the screen, while the status is saved either
  // way.
  if (form->Shown)
    GetService<Analytics::MirelAnalyticsService>().cmp_response(form->PurposeConsents,
                                                                form->PurposeLegitimateInterests);
  Save(Documents(), std::make_shared<CmpInfo>(CmpInfo{.ConsentStatus = int(form->ConsentStatus)}));
  co_return true;
}

Task<ServiceResponse<>> ConsentManagerPlatformService::ShowPrivacyOptionsForm() {
  // While a form is open, a second call gets the running task instead of opening another form.
  if (privacyOptions_.Done()) privacyOptions_ = AskAgain();
  return privacyOptions_;
}

Task<ServiceResponse<>> ConsentManagerPlatformService::AskAgain() {
  auto form = co_await ConsentManagerPlatform->ShowPrivacyOptionsForm();
  // Runs even if the form failed, because the value comes from the consent data and not from
  // `form`.
  AdMediation::Current().HasUserConsent = HasUserConsent();
  co_return ResponseOf(form.has_value());
}

// The stand-in's form has a single answer for all purposes.
bool ConsentManagerPlatformService::HasUserConsent() const {
  // With "111" the result is true; with "101" or no text it is false.
  auto purposes = ConsentManagerPlatform->IabTcfData()[ConsentForms::PurposeConsentsKey];
  return !purposes.empty() && !purposes.contains('0');
}

}
