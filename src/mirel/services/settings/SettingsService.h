#pragma once
#include "mirel/services/settings/PlayerSettings.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Settings {

// Changes the player's settings for sound and colours, and applies them.
class SettingsService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void LoadSettings();

  bool AudioOn() const { return !stored_ || stored_->AudioOn; }
  bool DarkModeOn() const;
  bool HighContrastOn() const { return stored_ && stored_->HighContrastOn; }
  bool PuzzleBannerOff() const { return true; }  // the same for every player, whatever is stored

  // `on` is the new position of the switch.
  void ToggleAudio(bool on);
  void TogglePuzzleBanner(bool on);
  void ChangeDarkMode(bool on);
  void ChangeHighContrast(bool on);

  Task<ServiceResponse<std::string>> GetManageDataText() const;  // describes what happens to the player's data

private:
  void SetupColors();
  void Change(bool PlayerSettings::* color, bool on);

  std::shared_ptr<PlayerSettings> stored_;
};

}
