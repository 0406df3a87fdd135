/*
 * Connects the controls of the settings page to the services that keep the settings. `DidLoad`
 * fills the page once from their present values, and from then on each switch writes its new value
 * straight to a service. Dialogs open as overlays above the page, and `OnOverlayExit` brings the
 * page up to date when one has closed. A change of colors or country takes more than new texts, so
 * it ends in `ReloadScene`.
 */
#include "mirel/screens/settings/SettingsScene.h"

#include "mirel/screens/settings/DataDialogs.h"
#include "mirel/screens/settings/LocaleDialogs.h"
#include "mirel/screens/settings/SettingsSaveProgressController.h"
#include "mirel/services/account/PlayerService.h"
#include "mirel/services/ads/AdService.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/locale/LocaleService.h"
#include "mirel/services/notifications/NotificationService.h"
#include "mirel/services/session/ApplicationService.h"
#include "mirel/services/settings/SettingsService.h"
#include "mirel/services/share/EmailService.h"
#include "mirel/widgets/controls/CopyButtonVfx.h"
#include "mirel/widgets/controls/FeedbackController.h"
#include "mirel/widgets/missions/GroupCardController.h"
#include "mirel/widgets/pages/Pages.h"
#include "mirel/widgets/scene/EntryLeaveVfx.h"
#include "mirel/widgets/sound/AudioManager.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "platform/device/Clipboard.h"
#include "platform/frame/Wait.h"
#include "platform/input/HitTest.h"
#include "platform/ui/ScrollView.h"

namespace Mirel::Settings {

using Analytics::DocumentsWebViewOrigin;
using Analytics::MirelAnalyticsService;

Task<> SettingsScene::DidLoad() {
  GetService<Ads::AdService>().GetBannerService(Ads::MirelBannerType::Puzzle)->Hide();
  SetupSwitches();
  SetupButtons();
  Parts.VersionText->SetText(GetService<ApplicationService>().GetVersionAndBuildNumber());
  Parts.PlayerIdText->SetText(PlayerId());
  Parts.GroupCard->Init(*this);
  // Added to the scene's own node, so it lives there beside the scene. It shares the page's toast
  // for its messages.
  Owner().Add<SettingsSaveProgressController>(*Application, *Parts.SaveProgress, *Parts.Toast);
  RefreshCountryAndLanguageValues();
  // The position is kept in the scene's data and not in the list, so a scene that is built again
  // with the same data can return to it.
  Parts.List->KeepPositionIn(SceneData().ListPosition);
  // The entry effect is detached, so loading doesn't wait for it.
  Parts.Vfx->Enter().Detach();
  return Ready();
}

// Unlike the entry effect, this task is returned, so the caller can wait until the exit effect has
// ended.
Task<> SettingsScene::WillDisappear() { return Parts.Vfx->Exit(); }

Task<> SettingsScene::OnOverlayEnter() {
  // Hidden while an overlay is open and shown again in `OnOverlayExit`, so the two have to stay a
  // pair.
  Parts.BackButton->SetActive(false);
  return Ready();
}

Task<> SettingsScene::OnOverlayExit() {
  Parts.BackButton->SetActive(true);
  RefreshCountryAndLanguageValues();
  // Runs last because the callback may be the `ReloadScene` given to `CountrySelection`, which
  // replaces what was refreshed above.
  RunCloseModalCallback();
  return Ready();
}

void SettingsScene::PerformNativeBackClick() { GetManager<SceneManager>().Pop(); }

void SettingsScene::SetupSwitches() {
  auto& settings = GetService<SettingsService>();
  Parts.Audio.Bind(settings.AudioOn(), [this](bool on) { ToggleAudio(on); });
  Parts.Reminders.Bind(GetService<Notifications::NotificationService>().RemindersOn(),
                       [this](bool on) { ToggleReminders(on); });
  // The service tells whether the banner is off, but the switch shows whether it's on. So
  // `PuzzleBannerOff` is negated: false starts the switch as on.
  Parts.Banner.Bind(!settings.PuzzleBannerOff(), [this](bool on) { TogglePuzzleBanner(on); });
  Parts.Banner.Row->SetActive(!settings.PuzzleBannerOff());  // the switch is hidden while it would have no effect

  bool themesAllowed = GetService<Config::ConfigService>().Config().Global.DarkModeEnabled;
  Parts.DarkMode.Row->SetActive(themesAllowed);
  Parts.HighContrast.Row->SetActive(themesAllowed);
  // Without themes the two hidden switches get neither a value nor a handler. A switch that
  // doesn't depend on themes has to be set up above this return.
  if (!themesAllowed) return;
  Parts.DarkMode.Bind(settings.DarkModeOn(), [this](bool on) { ToggleDarkMode(on); });
  Parts.HighContrast.Bind(settings.HighContrastOn(), [this](bool on) { ToggleHighContrast(on); });
}

void SettingsScene::SetupButtons() {
  Parts.BackButton->SetSingleClick([this] { OnBackClick(); });
  Parts.Language.Row->SetClick([this] { LegacyPushOverlay(LanguageSelection()); });
  // The reload is only handed over here. It runs after the dialog has closed and not while the
  // dialog still covers the page.
  Parts.Country.Row->SetClick([this] { LegacyPushOverlay(CountrySelection([this] { ReloadScene(); })); });
  Parts.EmailUsButton->SetClick([this] { OnEmailUsClicked(); });
  Parts.FaqButton->SetClick([this] { OnFaqClicked(); });
  Parts.ManageDataButton->SetClick([this] { LegacyPushOverlay(ManageData()); });
  Parts.PrivacyButton->SetClick([this] { OpenPrivacyPolicy(); });
  Parts.TermsOfUseButton->SetClick([this] { OpenTermsOfUse(); });
  Parts.CopyIdButton->SetClick([this] { CopyPlayerIdToClipboard(); });
}

void SettingsScene::RefreshCountryAndLanguageValues() {
  auto& locale = GetService<Locale::LocaleService>().Locale();
  Parts.Language.Value->SetText(locale.Language.Name);
  // `value` throws if there is no country at all. A country without a name is a normal case and is
  // shown with the text for undefined.
  auto& country = locale.Country.value().Name;
  Parts.Country.Value->SetText(country.empty() ? Words(TextKey::undefined) : country);
}

void SettingsScene::ToggleAudio(bool on) {
  GetManager<Sound::AudioManager>().SetupTunes(on);
  GetService<SettingsService>().ToggleAudio(on);
}

void SettingsScene::ToggleReminders(bool on) {
  GetService<MirelAnalyticsService>().settings_push_notification();
  GetService<Notifications::NotificationService>().SetRemindersOn(on);
}

void SettingsScene::ToggleDarkMode(bool on) {
  GetService<MirelAnalyticsService>().settings_dark_mode(on);
  // The setting is stored before the rebuild, because `SetupSwitches` reads it again when the new
  // page loads. In the other order the switch could show the old value.
  GetService<SettingsService>().ChangeDarkMode(on);
  Run(RebuildInNewColors());
}

void SettingsScene::ToggleHighContrast(bool on) {
  GetService<MirelAnalyticsService>().settings_high_contrast(on);
  GetService<SettingsService>().ChangeHighContrast(on);
  // As with the dark mode, the rebuild is a task of its own, so the switch's handler returns at
  // once and the animation can go on.
  Run(RebuildInNewColors());
}

void SettingsScene::TogglePuzzleBanner(bool on) { GetService<SettingsService>().TogglePuzzleBanner(on); }

// The player may have opened a dialog during the switch's animation. So this waits until nothing covers the screen.
Task<> SettingsScene::RebuildInNewColors() {
  while (!ActiveScene() || !CanReach(Parts.Vfx->Owner())) co_await Seconds(0.1);
  // No wait lies between the last check and this call, so the page is still uncovered here.
  ReloadScene();
}

void SettingsScene::OnEmailUsClicked() {
  GetService<MirelAnalyticsService>().contact_us();
  GetService<Share::EmailService>().SendContactEmail(Share::ContactUsOrigin::Settings);
}

void SettingsScene::OnFaqClicked() {
  GetService<MirelAnalyticsService>().settings_faq_click();
  Pages::Show(*Application, GetService<Config::ConfigService>().Config().Env.FaqUrl);
}

void SettingsScene::OpenPrivacyPolicy() {
  GetService<MirelAnalyticsService>().view_privacy_policy(DocumentsWebViewOrigin::Settings);
  // Detached because a click handler has no way to wait for the page.
  Pages::OpenPrivacyPolicy(Application).Detach();
}

void SettingsScene::OpenTermsOfUse() {
  GetService<MirelAnalyticsService>().view_terms(DocumentsWebViewOrigin::Settings);
  Pages::OpenTermsOfUse(Application).Detach();
}

void SettingsScene::CopyPlayerIdToClipboard() {
  // Takes the id from the same method that fills `PlayerIdText`, so the copied text equals the one
  // on the page.
  Clipboard::Copy(PlayerId());
  Parts.CopyVfx->CopyEffect();
}

std::string SettingsScene::PlayerId() const { return GetService<Account::PlayerService>().Player().Id.ToString(); }

}
