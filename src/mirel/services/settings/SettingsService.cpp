/*
 * Loads the player's settings or creates them in the first run, applies sound and colours, and
 * saves what the player changes. LoadSettings reads the locale, the configuration and the colour
 * service, so these have to be ready before it. It also has to run before the toggles, which use
 * the stored object without a check.
 */
#include "mirel/services/settings/SettingsService.h"

#include "mirel/services/ads/AdService.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/locale/LocaleService.h"
#include "mirel/services/settings/ColorModeService.h"
#include "pelto/database/SaveLater.h"
#include "pelto/database/Single.h"
#include "platform/text/Culture.h"
#include "wire/api/MirelSupportCode.h"

namespace Mirel::Settings {

void SettingsService::LoadSettings() {
  // In Turkish the capital of i is İ and not I, so this language gets a culture of its own. Others
  // pass null.
  bool isTurkish = GetService<Locale::LocaleService>().Locale().Language.Code == "tr";
  SetCurrentCulture(isTurkish ? &Culture::Of("tr", "TR") : nullptr);

  stored_ = First<PlayerSettings>(Documents());
  if (!stored_) {
    stored_ = std::make_shared<PlayerSettings>();
    // The configuration decides about the sound just once, for new settings. Later runs use the
    // stored value.
    stored_->AudioOn = GetService<Config::ConfigService>().Config().Global.InitialAudioStatus;
    SaveLater(Utils.Database, stored_);
  }
  GetService<Ads::AdService>().ChangeSoundSettings(stored_->AudioOn);
  SetupColors();
}

void SettingsService::SetupColors() {
  auto& colors = GetService<ColorModeService>();
  // Until the player chooses a colour, the device's mode is taken again at each load. With colours
  // disabled, the stored values stay as they are.
  if (colors.Enabled() && !stored_->ColorManuallyChanged) {
    stored_->DarkModeOn = colors.GetDeviceDefaultDarkMode();
    stored_->HighContrastOn = false;
  }
  colors.SetColorMode(stored_->DarkModeOn, stored_->HighContrastOn);
}

bool SettingsService::DarkModeOn() const {
  // The configuration is checked here too, because a stored choice is kept while dark mode is
  // switched off.
  return stored_ && stored_->DarkModeOn && GetService<Config::ConfigService>().Config().Global.DarkModeEnabled;
}

void SettingsService::ToggleAudio(bool on) {
  stored_->AudioOn = on;
  GetService<Ads::AdService>().ChangeSoundSettings(on);
  SaveLater(Utils.Database, stored_);

  auto& analytics = GetService<Analytics::MirelAnalyticsService>();
  if (on)
    analytics.settings_sound_effects_on();
  else
    analytics.settings_sound_effects_off();
}

void SettingsService::TogglePuzzleBanner(bool on) {
  // The field holds the opposite of the switch: on = true stores PuzzleBannerOff = false.
  stored_->PuzzleBannerOff = !on;
  GetService<Analytics::MirelAnalyticsService>().rotating_header_settings(on);
  SaveLater(Utils.Database, stored_);
}

void SettingsService::ChangeDarkMode(bool on) { Change(&PlayerSettings::DarkModeOn, on); }
void SettingsService::ChangeHighContrast(bool on) { Change(&PlayerSettings::HighContrastOn, on); }

// Takes a pointer to the field, so both colour switches share the same steps.
void SettingsService::Change(bool PlayerSettings::* color, bool on) {
  auto& colors = GetService<ColorModeService>();
  // While colours are disabled the choice isn't stored either, so it can't appear later when they
  // are enabled.
  if (!colors.Enabled()) return;
  (*stored_).*color = on;
  // From now on SetupColors leaves the player's colours alone and no longer follows the device.
  stored_->ColorManuallyChanged = true;
  SaveLater(Utils.Database, stored_);
  // Both values are passed, since the mode depends on the two together.
  colors.SetColorMode(stored_->DarkModeOn, stored_->HighContrastOn);
}

Task<ServiceResponse<std::string>> SettingsService::GetManageDataText() const {
  // This is a copy, so it stays valid during the wait even if the configuration is replaced.
  auto url = GetService<Config::ConfigService>().Config().Env.ManageDataUrl;
  auto page = co_await Http().GetString(url, Wire::MirelSupportCode::SettingsManageDataUrl);
  if (page.Fail()) co_return Failure(page);

  auto text = page.Data.value_or("");
  // An empty page is logged but still returned as a success, so the caller has to expect an empty
  // text.
  if (text.empty()) Log::Error("GetManageDataText returned null string for url {}", url);
  co_return Success(std::move(text), page);
}

}
