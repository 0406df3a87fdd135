/*
 * Runs the dialogs through which a player reads about the stored data, changes the privacy options
 * and erases the account. EraseData and EraseDataConfirmationPrompt both end in Erase, which asks
 * the server first. Only when that went well does Forget delete the files on the device. Then
 * either ErasedDataConfirmation restarts the game, or FilesStay offers another try. The steps pass
 * on a Ref to the dialog's scene, since they outlast the click that began them.
 */
#include "mirel/screens/settings/DataDialogs.h"

#include "mirel/services/account/PlayerService.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/consent/ConsentManagerPlatformService.h"
#include "mirel/services/session/ApplicationService.h"
#include "mirel/services/settings/SettingsService.h"
#include "mirel/widgets/controls/TextHyperlinkController.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "mirel/widgets/pages/Pages.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "platform/motion/Sequence.h"

namespace Mirel::Settings {

using Analytics::DocumentsWebViewOrigin;
using Analytics::MirelAnalyticsService;
using Dialogs::BasicModalController;
using Dialogs::LegacyModalScene;

namespace {

constexpr float SecondsUntilRestart = 3;

// Declared here because FilesStay and Forget call each other.
void Forget(Ref<LegacyModalScene> dialog);

// The account was erased on the server, but the files on this device couldn't be deleted.
LegacyModalSceneData FilesStay(Ref<LegacyModalScene> below) {
  auto setUp = [below](BasicModalController& dialog) {
    auto folder = dialog.Scene->GetService<ApplicationService>().DocumentsFolder();
    // Retry closes this dialog before it calls Forget, so that the result lands on the dialog
    // below and the tries don't pile up.
    dialog.Init({.Icon = "trash",
                 .Color = "bad",
                 .Title = TextKey::network_error_server_error_title,
                 .Message = Filled(TextKey::erase_data_files_stay, folder),
                 .Ok = {TextKey::network_error_button_retry,
                        [below, &dialog] { dialog.CloseThen([below] { Forget(below); }); }}});
  };
  return {"FilesStay", Dialogs::BasicModalTemplate, setUp};
}

// Deletes what this device has of a player who was erased on the server.
void Forget(Ref<LegacyModalScene> dialog) {
  // A value means that the files are gone; without one the player is told which folder still has
  // them.
  bool forgotten = dialog->GetService<ApplicationService>().ForgetPlayer().has_value();
  dialog->LegacyPushOverlay(forgotten ? ErasedDataConfirmation() : FilesStay(dialog));
}

// If the server has erased the account but its answer was lost, the next call starts the game as new.
Task<> Erase(Ref<LegacyModalScene> dialog) {
  auto& players = dialog->GetService<Account::PlayerService>();
  auto erase = [&] { return players.EraseData(); };
  auto response = co_await Loading::ShowLoading(dialog->GetApplication(), erase, /*canCancel=*/true);
  // The dialog can be gone after the wait, and both ways on need it.
  if (!dialog) co_return;
  // A failed request closes the dialog and leaves the files on the device alone.
  response.Ok() ? Forget(dialog) : dialog->CloseScene();
}

// Starts the game again with a new player, after a few seconds or when Now is called.
class Restart : public Component {
public:
  explicit Restart(LegacyModalScene& dialog) : dialog_(dialog) {}

  void Now() {
    // exchange returns the old value, so only the first call goes on. If the player presses the
    // button after one second, the timer's call after three does nothing.
    if (std::exchange(deletingAccount_, true)) return;
    dialog_->GetService<MirelAnalyticsService>().settings_confirm_erase_data();
    auto& application = dialog_->GetService<ApplicationService>();
    (void)application.ForgetPlayer();  // deletes what the game has written since the first time
    // The reset comes after the deletion, or the new start could still find the old files. It
    // happens even if the deletion failed.
    application.ResetApp();
  }

protected:
  void Started() override {
    Sequence(*this).Wait(SecondsUntilRestart).Call([this] { Now(); });
  }

private:
  Ref<LegacyModalScene> dialog_;
  bool deletingAccount_ = false;
};

}

LegacyModalSceneData ManageData() {
  return {"ManageDataModal", ManageDataModalTemplate, [](ManageDataModal& dialog) { dialog.Init(); }};
}

void ManageDataModal::Init() {
  Parts.CloseButton->SetClick([this] { Close(); });
  Parts.CancelButton->SetClick([this] { Close(); });
  Parts.ProceedButton->SetClick([this] { Scene->LegacyPushOverlay(EraseData()); });
  Parts.PrivacyOptionsButton->SetClick([this] { ShowPrivacyOptions().Detach(); });
  Parts.Links->Init(Scene->GetApplication());
  FetchText().Detach();
}

// Called by Init and again by each retry. An empty Data is taken as a failure, and the error can
// be cancelled, which leaves the text empty.
Task<> ManageDataModal::FetchText() {
  auto page = co_await Scene->GetService<SettingsService>().GetManageDataText();
  if (Gone()) co_return;
  if (!page.Data.empty()) co_return Parts.Text->SetText(page.Data);

  // The retry holds a Ref and not this, because the dialog can be closed before the player answers
  // the error.
  Scene->ShowCancelableError(page, [dialog = Ref(*this)] {
    if (dialog) dialog->FetchText().Detach();
  });
}

// The loading overlay stays until the form is open. Otherwise a slow form could appear over a puzzle.
Task<> ManageDataModal::ShowPrivacyOptions() {
  auto& consents = Scene->GetService<Consent::ConsentManagerPlatformService>();
  (void)co_await Loading::ShowLoading(
      Scene->GetApplication(), [&] { return consents.ShowPrivacyOptionsForm(); }, /*canCancel=*/true);
}

LegacyModalSceneData EraseData() {
  return {"EraseDataModal", EraseDataModalTemplate, [](EraseDataModal& dialog) { dialog.Init(); }};
}

void EraseDataModal::Init() {
  ShouldForwardClose = true;
  Parts.PrivacyPolicyButton->SetClick([this] { OpenPrivacyPolicy().Detach(); });
  Parts.TermsOfUseButton->SetClick([this] { OpenTermsOfUse().Detach(); });
  Parts.CancelButton->SetClick([this] { Close(); });
  Parts.ProceedButton->SetClick([this] { Erase(Scene).Detach(); });
}

void EraseDataModal::DidShow() { Scene->GetService<MirelAnalyticsService>().settings_erase_data(); }

Task<> EraseDataModal::OpenPrivacyPolicy() {
  co_await Pages::OpenPrivacyPolicy(Scene->GetApplication());
  Scene->GetService<MirelAnalyticsService>().view_privacy_policy(DocumentsWebViewOrigin::ManageData);
}

Task<> EraseDataModal::OpenTermsOfUse() {
  co_await Pages::OpenTermsOfUse(Scene->GetApplication());
  Scene->GetService<MirelAnalyticsService>().view_terms(DocumentsWebViewOrigin::ManageData);
}

// Leaves Ok without a handler; ErasedDataConfirmation adds the one that restarts the game.
BasicModalController::Content ErasedDataConfirmationContent() {
  return {.Icon = "check",
          .Color = "ok",
          .Title = TextKey::erase_data_new_title_2,
          .Message = TextKey::erase_data_new_confirmation};
}

LegacyModalSceneData ErasedDataConfirmation() {
  auto setUp = [](BasicModalController& dialog) {
    // Restart sits on the dialog's own node, so the button can refer to it as long as the dialog
    // is there.
    auto& restart = dialog.Owner().Add<Restart>(*dialog.Scene);
    auto content = ErasedDataConfirmationContent();
    content.Ok.OnClick = [&restart] { restart.Now(); };
    dialog.Init(std::move(content));
  };
  return {"ErasedDataConfirmation", Dialogs::BasicModalTemplate, setUp};
}

BasicModalController::Content EraseDataConfirmationPromptContent() {
  return {.Icon = "trash",
          .Color = "bad",
          .Title = TextKey::erase_data_title,
          .Message = TextKey::erase_data_warning_message,
          .Warning = TextKey::erase_data_final_warning_warning,
          .Ok = {TextKey::erase_data_button_proceed},
          .Cancel = {TextKey::cancel_label},
          .Destructive = true};
}

LegacyModalSceneData EraseDataConfirmationPrompt() {
  auto setUp = [](BasicModalController& dialog) {
    auto& analytics = dialog.Scene->GetService<MirelAnalyticsService>();
    auto content = EraseDataConfirmationPromptContent();
    // The handlers run after setUp has returned. They may capture by reference because analytics
    // and dialog refer to objects outside of it; a local such as content would be gone by then.
    content.Cancel.OnClick = [&] {
      analytics.settings_cancel_erase_data();
      dialog.Close();
    };
    // The prompt stays open during the request. Erase then puts the next dialog over it or closes
    // it.
    content.Ok.OnClick = [&] {
      analytics.settings_confirm_erase_data();
      Erase(dialog.Scene).Detach();
    };
    dialog.Init(std::move(content));
  };
  return {"EraseDataConfirmationPrompt", Dialogs::BasicModalTemplate, setUp};
}

}
