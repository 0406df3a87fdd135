/*
 * Keeps the player's answer about ads in the preferences and derives from it both the consent
 * status and the values that advertisers read. An update decides whether an answer is required,
 * and showing the form then records one. The status lives in memory only, so after a restart it is
 * unknown until the next update finds the saved choice.
 */
#include "platform/device/ConsentForms.h"

#include "platform/device/Preferences.h"
#include "platform/device/StandIn.h"
#include "platform/frame/Engine.h"
#include "platform/log/Log.h"

namespace Platform {

namespace {

StandIn ConsentUpdate("consent-update"), ConsentForm("consent-form");

// The numbers are saved in the preferences (0, 1, 2), so the order of the choices must not change.
enum class Choice { None, Agreed, Declined };
constexpr const char* ChoiceKey = "ad-consent";
constexpr int Purposes = 11;
const FormError NetworkError{2, "Network error"}, NoForm{3, "No form is available"};

Choice ChoiceIn(const Files& folder) { return Choice(Preferences(folder).GetInt(ChoiceKey)); }

void Keep(Choice choice, const Files& folder) {
  Preferences preferences(folder);
  preferences.SetInt(ChoiceKey, int(choice));
  if (auto saved = preferences.Save(); !saved) Log::Error("The choice of ads is lost: {}", saved.error().message());
}

}

ConsentForms& ConsentForms::Current() { return Engine::Current().Only<ConsentForms>(); }

Task<ConsentForms::Result> ConsentForms::UpdateInformation(Files folder, bool asIfInEurope) {
  auto outcome = co_await ConsentUpdate.Answer();
  // A failed update leaves the earlier status and requirement as they were.
  if (outcome == Outcome::Fail) co_return std::unexpected(NetworkError);

  required_ = asIfInEurope || outcome == Outcome::Refuse;
  status_ = required_ ? ConsentStatus::Required : ConsentStatus::NotRequired;
  // A saved choice, even a refusal, outranks the requirement. `required_` stays as it is, so the
  // privacy options can still be offered.
  if (ChoiceIn(folder) != Choice::None) status_ = ConsentStatus::Obtained;
  co_return Result();
}

Task<ConsentForms::Result> ConsentForms::LoadForm() {
  auto outcome = co_await ConsentForm.Answer();
  if (outcome == Outcome::Ok) co_return Result();
  co_return std::unexpected(outcome == Outcome::Fail ? NetworkError : NoForm);
}

Task<> ConsentForms::ShowForm(Files folder) {
  if (!Present) co_return;
  auto before = ChoiceIn(folder);
  // This is set before Present runs, because the form reads it to show the earlier choice.
  Agreed = before == Choice::None ? std::nullopt : std::optional(before == Choice::Agreed);
  auto agrees = co_await Present();
  // A form closed without a choice changes neither the saved choice nor the status.
  if (!agrees) co_return;
  Keep(*agrees ? Choice::Agreed : Choice::Declined, folder);
  status_ = ConsentStatus::Obtained;
}

void ConsentForms::Reset(const Files& folder) {
  Keep(Choice::None, folder);
  status_ = ConsentStatus::Unknown;
  required_ = false;
}

std::map<std::string, std::string> ConsentForms::TcfValues(const Files& folder) {
  auto choice = ChoiceIn(folder);
  if (choice == Choice::None) return {};
  // Agreeing gives "11111111111" and declining gives "00000000000".
  std::string purposes(Purposes, choice == Choice::Agreed ? '1' : '0');
  return {{PurposeConsentsKey, purposes}, {PurposeLegitimateInterestsKey, purposes}};
}

}
