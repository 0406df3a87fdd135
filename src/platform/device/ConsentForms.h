#pragma once
#include <expected>
#include <functional>
#include <map>
#include <optional>
#include <string>

#include "platform/files/Files.h"
#include "platform/object/Object.h"
#include "platform/task/Task.h"

namespace Platform {

enum class ConsentStatus { Unknown, NotRequired, Required, Obtained };

struct FormError {
  int Code = 0;
  std::string Message;
};

// Stands in for the advertisers' consent service. The form comes only when it is asked for.
//   stand-in          fail             refuse
//   consent-update    network error    no ads without the player's answer
//   consent-form      network error    there is no form
class ConsentForms : public Object {
public:
  using Result = std::expected<void, FormError>;
  static constexpr const char* PurposeConsentsKey = "IABTCF_PurposeConsents";
  static constexpr const char* PurposeLegitimateInterestsKey = "IABTCF_PurposeLegitimateInterests";

  static ConsentForms& Current();

  Task<Result> UpdateInformation(Files, bool asIfInEurope);
  Task<Result> LoadForm();
  Task<> ShowForm(Files);  // returns when the player has closed the form
  void Reset(const Files&);

  ConsentStatus Status() const { return status_; }
  bool PrivacyOptionsRequired() const { return required_; }
  // The choice as advertisers read it: a digit for each purpose. Empty until the player has chosen.
  static std::map<std::string, std::string> TcfValues(const Files&);

  // Draws the form. Returns whether the player agrees, or nothing if the form was closed without a choice.
  std::function<Task<std::optional<bool>>()> Present;
  std::optional<bool> Agreed;  // as the player chose before, for the form to show

private:
  ConsentStatus status_{};
  bool required_ = false;
};

}
