/*
 * Declares the settings page, whose elements and behavior are kept apart. The template creates the
 * elements and stores them in the public `Parts`, and the private methods then give them values
 * and handlers. `DidLoad` uses them without checking, so the template has to set every reference
 * that it needs beforehand.
 */
#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/controls/SwitchRow.h"
#include "mirel/widgets/routes/SettingsSceneData.h"
#include "mirel/widgets/scene/MirelBaseScene.h"
#include "pelto/ui/Template.h"

namespace Platform {
/* Declaring the class is enough while this header holds only a `Ref` to it. Code that calls its
   methods includes the full header itself. */
class ScrollView;
}

namespace Mirel {
class CopyButtonVfx;
class EntryLeaveVfx;
class FeedbackController;
}

namespace Mirel::Missions {
class GroupCardController;
}

namespace Mirel::Settings {

class SettingsSaveProgressView;

class SettingsScene : public MirelBaseScene<SettingsSceneData> {
public:
  /* A row that opens a dialog when clicked and shows the present choice as text. */
  struct ValueRow {
    Ref<ButtonController> Row;
    Ref<TextController> Value;
  };
  struct {
    Ref<EntryLeaveVfx> Vfx;
    Ref<ButtonController> BackButton;
    Ref<ScrollView> List;
    /* `DarkMode` and `HighContrast` are bound only if the configuration allows themes, so
       otherwise they have no handler. */
    SwitchRow Audio, Reminders, DarkMode, HighContrast, Banner;
    ValueRow Language, Country;
    Ref<ButtonController> EmailUsButton, FaqButton, ManageDataButton, PrivacyButton, TermsOfUseButton;
    Ref<Missions::GroupCardController> GroupCard;
    Ref<SettingsSaveProgressView> SaveProgress;
    /* Used by the controller for saving progress, which gets it in `DidLoad`. */
    Ref<FeedbackController> Toast;
    Ref<TextController> VersionText, PlayerIdText;
    Ref<ButtonController> CopyIdButton;
    Ref<CopyButtonVfx> CopyVfx;
  } Parts;

protected:
  Task<> DidLoad() override;
  Task<> WillDisappear() override;
  Task<> OnOverlayEnter() override;
  Task<> OnOverlayExit() override;
  void PerformNativeBackClick() override;

private:
  void SetupSwitches();
  void SetupButtons();
  void RefreshCountryAndLanguageValues();

  void ToggleAudio(bool on);
  void ToggleReminders(bool on);
  void ToggleDarkMode(bool on);
  void ToggleHighContrast(bool on);
  void TogglePuzzleBanner(bool on);
  /* Waits until the page is uncovered, so the reload can come well after the switch was used. */
  Task<> RebuildInNewColors();

  void OnEmailUsClicked();
  void OnFaqClicked();
  void OpenPrivacyPolicy();
  void OpenTermsOfUse();
  void CopyPlayerIdToClipboard();
  std::string PlayerId() const;
};

extern const Template<SettingsScene> SettingsSceneTemplate;

}
