/*
 * Reads from the configuration whether colours may change, and paints the default mode if they may
 * not.
 */
#include "mirel/services/settings/ColorModeService.h"

#include "mirel/services/config/ConfigService.h"

namespace Mirel::Settings {

void ColorModeService::LoadCurrentColorMode() {
  enabled_ = GetService<Config::ConfigService>().Config().Global.DarkModeEnabled;
  if (!enabled_) paint_(ColorModes::DefaultMode);
}

void ColorModeService::SetColorMode(bool darkMode, bool highContrast) {
  // The two switches make one number: neither gives -1, dark alone 0, high contrast alone 1 and
  // both 2. The values of ColorModes have to match this.
  if (enabled_) paint_(ColorModes(int(darkMode) + 2 * int(highContrast) - 1));
}

bool ColorModeService::GetDeviceDefaultDarkMode() const {
  return Device().GetUserInterfaceStyle() == UserInterfaceStyle::Dark;
}

}
