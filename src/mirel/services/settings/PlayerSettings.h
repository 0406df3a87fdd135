#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"

namespace Mirel::Settings {

struct PlayerSettings {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Settings";

  Guid Id;
  bool AudioOn = false;
  bool PuzzleBannerOff = false;
  bool ColorManuallyChanged = false;  // while false, the game follows the device's light or dark mode
  bool DarkModeOn = false;
  bool HighContrastOn = false;
};
BOOST_DESCRIBE_STRUCT(PlayerSettings, (),
                      (Id, AudioOn, PuzzleBannerOff, ColorManuallyChanged, DarkModeOn, HighContrastOn))

}
