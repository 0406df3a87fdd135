/*
 * Keeps the player's settings in one stored object, which the switches change and save. The
 * getters can be called before LoadSettings, but the switches can't.
 */
#pragma once
#include "mirel/services/settings/PlayerSettings.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Settings {

class SettingsService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void LoadSettings();

  // Counts as on until the settings are loaded.
  bool AudioOn() const { return !stored_ || stored_->AudioOn; }
  bool DarkModeOn() const;
  // Counts as off until the settings are loaded.
  bool HighContrastOn() const { return stored_ && stored_->HighContrastOn; }
  bool PuzzleBannerOff() const { return true; }  // the same for every player, whatever is stored

  void ToggleAudio(bool on);
  void TogglePuzzleBanner(bool on);
  void ChangeDarkMode(bool on);
  void ChangeHighContrast(bool on);

  Task<ServiceResponse<std::string>> GetManageDataText() const;  // describes what happens to the player's data

private:
  void SetupColors();
  // `color` names the field to change, DarkModeOn or HighContrastOn.
  void Change(bool PlayerSettings::* color, bool on);

  // Null until LoadSettings has run.
  std::shared_ptr<PlayerSettings> stored_;
};

}
