#include "mirel/services/settings/SettingsService.h"

#include "mirel/services/ads/AdService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/settings/ColorModeService.h"
#include "pelto/database/Single.h"

namespace Mirel::Settings {

void SettingsService::LoadSettings() {
  Stored = First<PlayerSettings>(Documents());
  if (Stored) {
    GetService<Ads::AdService>().ChangeSoundSettings(Stored->AudioOn);
  } else {
    Stored = std::make_shared<PlayerSettings>();
    Stored->AudioOn = GetService<Config::ConfigService>().Config().Global.InitialAudioStatus;
    Save(Documents(), Stored);
  }
  SetupColors();
}

// Until the player chooses, the game is as dark as the device is today.
void SettingsService::SetupColors() {
  auto& colors = GetService<ColorModeService>();
  if (colors.Enabled() && !Stored->ColorManuallyChanged) {
    Stored->DarkModeOn = colors.GetDeviceDefaultDarkMode();
    Stored->HighContrastOn = false;
  }
  colors.SetColorMode(Stored->DarkModeOn, Stored->HighContrastOn);
}

bool SettingsService::DarkModeOn() const {
  return Stored && Stored->DarkModeOn && GetService<Config::ConfigService>().Config().Global.DarkModeEnabled;
}

void SettingsService::ToggleAudio() {
  Stored->AudioOn = !Stored->AudioOn;
  GetService<Ads::AdService>().ChangeSoundSettings(Stored->AudioOn);
  Save(Documents(), Stored);
}

void SettingsService::ChangeDarkMode(bool on) { Change(&PlayerSettings::DarkModeOn, on); }
void SettingsService::ChangeHighContrast(bool on) { Change(&PlayerSettings::HighContrastOn, on); }

void SettingsService::Change(bool PlayerSettings::* color, bool on) {
  auto& colors = GetService<ColorModeService>();
  if (!colors.Enabled()) return;
  (*Stored).*color = on;
  Stored->ColorManuallyChanged = true;
  Save(Documents(), Stored);
  colors.SetColorMode(Stored->DarkModeOn, Stored->HighContrastOn);
}

}
