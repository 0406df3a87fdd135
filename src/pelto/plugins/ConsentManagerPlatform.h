#pragma once
#include "pelto/Pelto.h"
#include "platform/device/ConsentForms.h"

namespace Pelto {

struct ShowConsentFormResult {
  bool Shown = false;
  Platform::ConsentStatus ConsentStatus{};  // the status after the form
  std::string PurposeConsents, PurposeLegitimateInterests;
};

// The advertisers' consent forms. Every operation ends, even if their service doesn't answer.
class ConsentManagerPlatform : public Object {
public:
  using FormResult = std::expected<ShowConsentFormResult, FormError>;

  ConsentManagerPlatform(Files folder, bool isDevelopment);

  Task<ConsentForms::Result> Init();
  Task<FormResult> ShowConsentFormIfRequired();
  Task<FormResult> ShowPrivacyOptionsForm();
  bool PrivacyOptionsRequired() const { return ConsentForms::Current().PrivacyOptionsRequired(); }
  void Reset();

  // If `forceEea` is true, the player must be asked for consent from the next Init on, except in production.
  void SetDebugSettings(bool forceEea);
  bool ForcesEea() const;

  std::map<std::string, std::string> IabTcfData() const { return ConsentForms::TcfValues(folder_); }

private:
  Task<FormResult> ShowForm();
  ShowConsentFormResult ResultOf(bool shown) const;

  const Files folder_;
  const bool isDevelopment_;
};

}
