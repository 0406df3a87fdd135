/*
 * Keeps the card for saving progress in step with the linked networks. `UpdateLayout` collects the
 * support, links and names from `SocialService` into a `SignInState` and shows it, first on
 * creation and then after changes. A tap in the view starts `Link` or `Unlink`, and `flow_` holds
 * that task so that further taps are ignored until it's done.
 */
#include "mirel/screens/settings/SettingsSaveProgressController.h"

#include "mirel/services/account/SocialService.h"
#include "mirel/widgets/account/SocialLoginHelper.h"
#include "mirel/widgets/controls/FeedbackController.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Settings {

using namespace Account;
using enum SocialLoginType;

// `count` is 0 or 1 here. Facebook alone gives 1 > 1, which is false, Facebook with Google gives 2
// > 1, which is true, and no link gives 0 > 0, which is false.
bool SignInState::IsSaved() const { return Linked.size() > Linked.count(Facebook); }

std::string SignInState::Name() const {
  // The order is the priority. A link whose name is still empty is skipped, so a later network can
  // supply the name.
  for (auto type : {GoogleSignIn, PlayGames, AppleSignIn, Facebook})
    if (auto linked = Linked.find(type); linked != Linked.end() && !linked->second.empty()) return linked->second;
  return {};
}

TextKey SignInState::Description() const {
  bool web = Linked.contains(GoogleSignIn);
  if (Linked.contains(AppleSignIn))
    return web ? TextKey::settings_sign_in_description_apple_and_google
               : TextKey::settings_sign_in_description_apple_only;
  if (Linked.contains(PlayGames))
    return web ? TextKey::settings_sign_in_description_google_play_and_google
               : TextKey::settings_sign_in_description_google_play_only;
  // Also reached when nothing is linked, so `AddHead` asks for the description only if the
  // progress is saved.
  return TextKey::settings_sign_in_description_google_only;
}

SettingsSaveProgressController::SettingsSaveProgressController(IApplication& application,
                                                               SettingsSaveProgressView& view,
                                                               FeedbackController& toast)
    : application_(application), view_(view), toast_(toast) {}

void SettingsSaveProgressController::Created() {
  view_->OnTap.Subscribe(*this, [this](SocialLoginType type) { OnSocialLoginButtonClick(type); });
  UpdateLayout();
}

void SettingsSaveProgressController::UpdateLayout() {
  auto& social = application_->GetService<SocialService>();
  SignInState state;
  for (auto type : {PlayGames, Facebook, AppleSignIn, GoogleSignIn}) {
    if (social.Supported(type)) state.Supported.insert(type);
    if (social.Connected(type)) state.Linked[type] = social.NameAt(type);
  }
  view_->Show(state);
}

void SettingsSaveProgressController::OnSocialLoginButtonClick(SocialLoginType type) {
  if (!flow_.Done()) return;
  flow_ = application_->GetService<SocialService>().CheckLoggedIn(type) ? Unlink(type) : Link(type);
}

Task<> SettingsSaveProgressController::Link(SocialLoginType type) {
  auto response = co_await SocialLoginHelper::LoginToNetwork(application_, type, SocialConnectOrigin::Settings);
  if (response.Fail()) {
    // The screen may have closed while the login was open, so the toast may no longer exist.
    if (toast_) SocialLoginHelper::ShowLoginFailure(*toast_, response.Data.Status);
    co_return;
  }
  co_await SocialLoginHelper::ConfirmLogin(application_, response.Data);
  // If the login requires a reboot, the card is left as it is.
  if (view_ && !response.Data.LoginAccount->MustReboot) UpdateLayout();
}

Task<> SettingsSaveProgressController::Unlink(SocialLoginType type) {
  bool unlinked = co_await SocialLoginHelper::OnSocialLogoutClicked(application_, type);
  if (Gone()) co_return;
  if (!unlinked)
    toast_->ShowFeedback(SocialLoginHelper::GetLoginFeedbackText(SocialLoginStatus::FailedSdk), /*seconds=*/1.2f,
                         FeedbackViewColor::Red);
  // Runs after a failed removal too, so the card shows what the service reports now.
  UpdateLayout();
}

}
