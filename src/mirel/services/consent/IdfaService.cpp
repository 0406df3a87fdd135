/*
 * Awaits the system's tracking question and reports the outcome to analytics. Only the two results
 * with "Shown" send events, first that the question appeared and then the answer; after the others
 * nothing is sent.
 */
#include "mirel/services/consent/IdfaService.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/consent/AttService.h"
#include "wire/api/MirelSupportCode.h"

namespace Mirel::Consent {

Task<ServiceResponse<>> IdfaService::ShowIfNecessary() {
  auto result = co_await GetService<AttService>().ShowAttModalIfNecessary();
  bool accepted = result == AttResult::ShownAuthorized, declined = result == AttResult::ShownDenied;

  auto& analytics = GetService<Analytics::MirelAnalyticsService>();
  if (accepted || declined) analytics.modal_pre_idfa_appeared();
  if (accepted) analytics.modal_idfa_accepted();
  if (declined) analytics.modal_idfa_declined();
  co_return ServiceResponse<>(true, StepCode(Wire::MirelSupportCode::Idfa));
}

}
