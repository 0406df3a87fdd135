#include "mirel/services/settings/ColorModeService.h"

#include "mirel/services/config/ConfigService.h"

namespace Mirel::Settings {

void ColorModeService::LoadCurrentColorMode() {
  IsEnabled = GetService<Config::ConfigService>().Config().Global.DarkModeEnabled;
  if (!IsEnabled) Paint(ColorModes::DefaultMode);
}

void ColorModeService::SetColorMode(bool darkMode, bool highContrast) {
  if (IsEnabled) Paint(ColorModes(int(darkMode) + 2 * int(highContrast) - 1));
}

bool ColorModeService::GetDeviceDefaultDarkMode() const {
  return Device().GetUserInterfaceStyle() == UserInterfaceStyle::Dark;
}

}
