/*
 * Gets the terms from the server, decides whether the player has to see them, and sends the
 * acceptance. LoadConsentCooldown comes first, since the other steps use cooldown_ without a
 * check. RequestConsent fills consent_ and then, only if the server wants the terms shown,
 * description_.
 */
#include "mirel/services/consent/ConsentService.h"

#include "mirel/services/values/PlayerFacts.h"
#include "pelto/database/SaveLater.h"
#include "pelto/database/Single.h"
#include "platform/text/Text.h"
#include "platform/time/WallClock.h"
#include "wire/api/MirelApiEndpoint.h"
#include "wire/api/MirelSupportCode.h"

namespace Mirel::Consent {

void ConsentService::LoadConsentCooldown() {
  cooldown_ = First<ConsentRequestCooldown>(Documents());
  if (!cooldown_) cooldown_ = std::make_shared<ConsentRequestCooldown>();
}

Task<ServiceResponse<>> ConsentService::TryRequestConsent() {
  // At 30 days the request is still skipped, at 31 it is made. Skipping leaves consent_ as it was.
  if (cooldown_->ShouldSkipRequest(WallClock::UtcNow())) co_return Success();

  auto response = co_await RequestConsent();
  // If there are terms to show, the cooldown waits for TryAcceptConsent. So a player who quits
  // without accepting doesn't start a month of silence.
  if (response.Ok() && !ShouldShow()) RestartCooldown();
  // The first failure is returned and sets the flag; later ones are reported as success.
  if (response.Fail() && std::exchange(consentFailedOnceOnBoot_, true)) co_return Success();
  co_return response;
}

Task<ServiceResponse<>> ConsentService::RequestConsent() {
  bool hasPlayer = GetService<PlayerFacts>().HasPlayer();
  auto answer = co_await Api().Post<Wire::ConsentModel>(Wire::MirelApiEndpoint.ConsentGet, {},
                                                        hasPlayer ? WithToken::Yes : WithToken::No);
  if (answer.Fail()) co_return answer;
  consent_ = answer.Record;
  if (!consent_->Show) co_return answer;
  co_return co_await GetConsentDescription(hasPlayer);
}

Task<ServiceResponse<>> ConsentService::GetConsentDescription(bool isUpdate) {
  auto url = isUpdate ? consent_->ConsentUrlUpdate : consent_->ConsentUrl;
  auto code = isUpdate ? Wire::MirelSupportCode::GetConsentUpdateUrl : Wire::MirelSupportCode::GetConsentUrl;
  auto page = co_await Http().GetString(url, code);
  if (page.Fail()) co_return page;
  // Without this check an empty page would be a success with nothing to show, and
  // TryRequestConsent would restart the cooldown though the player has seen no terms.
  if (IsBlank(page.Data.value_or(""))) co_return Failure(code);
  description_ = *page.Data;
  co_return page;
}

Task<ServiceResponse<>> ConsentService::TryAcceptConsent() {
  if (!ShouldShow()) co_return Success();
  auto answer = co_await Api().Post<Wire::ConsentModel>(Wire::MirelApiEndpoint.AcceptConsent);
  if (answer.Ok()) RestartCooldown();
  co_return answer;
}

Task<ServiceResponse<std::string>> ConsentService::UrlOf(std::string Wire::ConsentModel::* page) {
  // During the cooldown the start fetches nothing, so the first call for a page may have to make
  // the request itself.
  if (!consent_)
    if (auto response = co_await RequestConsent(); response.Fail()) co_return Failure(response);
  co_return Success((*consent_).*page);
}

void ConsentService::DebugResetCooldown() {
  if (Settings().Environment == "production") return;
  cooldown_ = std::make_shared<ConsentRequestCooldown>();
  Save(Documents(), cooldown_);
}

void ConsentService::RestartCooldown() {
  cooldown_->LastTimeRequested = WallClock::UtcNow();
  SaveLater(Utils.Database, cooldown_);
}

}
