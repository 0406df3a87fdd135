#pragma once
#include "mirel/services/settings/PlayerSettings.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Settings {

// Sound and colours as the player wants them.
class SettingsService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void LoadSettings();

  bool AudioOn() const { return !Stored || Stored->AudioOn; }
  bool DarkModeOn() const;
  bool HighContrastOn() const { return Stored && Stored->HighContrastOn; }

  void ToggleAudio();
  void ChangeDarkMode(bool);
  void ChangeHighContrast(bool);

private:
  void SetupColors();
  void Change(bool PlayerSettings::* color, bool on);

  std::shared_ptr<PlayerSettings> Stored;
};

}
