/*
 * Asks for the consent information, shows the consent form and reports the resulting status with
 * the stored consent values. Init updates the information, on which the status check in
 * ShowConsentFormIfRequired relies. Both ways of showing the form meet in ShowForm, and the
 * preferences in folder_ carry the debug setting from one run to the next.
 */
#include "pelto/plugins/ConsentManagerPlatform.h"

#include "platform/device/Patience.h"
#include "platform/device/Preferences.h"
#include "platform/log/Log.h"

namespace Pelto {

namespace {

constexpr const char* DebugForceEeaKey = "debug-force-eea";

// Turns a missing answer into an ordinary FormError with code 4, so callers handle silence and a
// reported error in the same way.
Task<ConsentForms::Result> InTime(Task<ConsentForms::Result> asked) {
  FormError timeOut{4, "No answer"};
  auto result = co_await AnswerOr(asked, std::unexpected(timeOut));
  if (!result) Log::Info("Error: {} - {}", result.error().Code, result.error().Message);
  co_return result;
}

}

ConsentManagerPlatform::ConsentManagerPlatform(Files folder, bool isDevelopment)
    : folder_(std::move(folder)), isDevelopment_(isDevelopment) {}

Task<ConsentForms::Result> ConsentManagerPlatform::Init() {
  return InTime(ConsentForms::Current().UpdateInformation(folder_, ForcesEea()));
}

bool ConsentManagerPlatform::ForcesEea() const {
  // The stored setting counts only in development, so a leftover value has no effect in
  // production.
  return isDevelopment_ && Preferences(folder_).GetInt(DebugForceEeaKey) == 1;
}

Task<ConsentManagerPlatform::FormResult> ConsentManagerPlatform::ShowConsentFormIfRequired() {
  if (ConsentForms::Current().Status() == ConsentStatus::Required) return ShowForm();
  return Ready(FormResult(ResultOf(/*shown=*/false)));
}

Task<ConsentManagerPlatform::FormResult> ConsentManagerPlatform::ShowPrivacyOptionsForm() { return ShowForm(); }

// Only loading the form has a time limit. The player may read it for as long as he likes.
Task<ConsentManagerPlatform::FormResult> ConsentManagerPlatform::ShowForm() {
  auto& forms = ConsentForms::Current();
  // If loading fails, its error is returned and no form is shown.
  if (auto loaded = co_await InTime(forms.LoadForm()); !loaded) co_return std::unexpected(loaded.error());
  co_await forms.ShowForm(folder_);
  co_return ResultOf(/*shown=*/true);
}

ShowConsentFormResult ConsentManagerPlatform::ResultOf(bool shown) const {
  // This is a copy, so the lookups below may add an empty text for a missing key without changing
  // what is stored.
  auto values = IabTcfData();
  return {.Shown = shown,
          .ConsentStatus = ConsentForms::Current().Status(),
          .PurposeConsents = values[ConsentForms::PurposeConsentsKey],
          .PurposeLegitimateInterests = values[ConsentForms::PurposeLegitimateInterestsKey]};
}

void ConsentManagerPlatform::Reset() { ConsentForms::Current().Reset(folder_); }

void ConsentManagerPlatform::SetDebugSettings(bool forceEea) {
  if (!isDevelopment_) return;
  Preferences preferences(folder_);
  if (forceEea)
    preferences.SetInt(DebugForceEeaKey, 1);
  else
    preferences.Delete(DebugForceEeaKey);
  // A failed save is only logged; the caller isn't told.
  if (auto saved = preferences.Save(); !saved) Log::Error("The setting is lost: {}", saved.error().message());
}

}
