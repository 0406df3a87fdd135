/*
 * Runs logins and logouts under a loading cover and sees a successful login through to its end.
 * The caller passes the response of LoginToNetwork either to ShowLoginFailure or to ConfirmLogin.
 * The latter shows the account and, if it replaces the present one, switches only after the player
 * has agreed.
 */
#include "mirel/widgets/account/SocialLoginHelper.h"

#include "mirel/services/account/SocialService.h"
#include "mirel/services/session/ApplicationService.h"
#include "mirel/widgets/account/AccountModals.h"
#include "mirel/widgets/alerts/SavingAlert.h"
#include "mirel/widgets/controls/FeedbackController.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Account::SocialLoginHelper {

Task<ServiceResponse<SocialLoginResponse>> LoginToNetwork(Ref<IApplication> application, SocialLoginType type,
                                                          SocialConnectOrigin origin) {
  auto loading = co_await Loading::Cover(application);
  auto& social = application->GetService<SocialService>();
  auto response = co_await Loading::Attempt([&] { return social.LoginToNetwork(type, origin); });
  // The cover goes away for a failed response too, so that the caller can show its message on a
  // free screen.
  loading->Hide();
  co_return response;
}

Task<bool> OnSocialLogoutClicked(Ref<IApplication> application, SocialLoginType type) {
  auto loading = co_await Loading::Cover(application);
  auto& social = application->GetService<SocialService>();
  auto response = co_await Loading::Attempt([&] { return social.Logout(type); });
  loading->Hide();
  co_return response.Ok();
}

TextKey GetLoginFeedbackText(SocialLoginStatus status) {
  if (status == SocialLoginStatus::Success) return TextKey::settings_sign_in_toast;
  if (status == SocialLoginStatus::CancelledUser) return TextKey::save_account_cancel_toast;
  return TextKey::save_account_failure_toast;
}

void ShowLoginFailure(FeedbackController& toast, SocialLoginStatus status) {
  // Comes before the lookup, so the text for a cancelled login is never shown from here.
  if (status == SocialLoginStatus::CancelledUser) return;
  toast.ShowFeedback(GetLoginFeedbackText(status), /*seconds=*/4, FeedbackViewColor::Red);
}

// Takes the login by value, because callers detach this task and `account` refers into it across
// the waits. The login must contain an account, or `value()` throws.
Task<> ConfirmLogin(Ref<IApplication> application, SocialLoginResponse login) {
  auto& account = login.LoginAccount.value();
  auto& scenes = application->GetManager<SceneManager>();
  // For a replacement, this is the name of the account that is about to leave the device.
  // Otherwise it is the name at the network just used.
  auto name = account.MustReboot ? SocialService::Shown(account.NameOfReplaced)
                                 : application->GetService<SocialService>().NameAt(login.Type);
  auto dialog =
      co_await scenes.PushOverlay(AccountSaved(account.AccountSummary, /*isLocal=*/!account.MustReboot, name));
  bool agreed = co_await dialog->WaitForExit() != nullptr;
  // The device keeps its account in this case, so the dialog was only news and the answer doesn't
  // matter.
  if (!account.MustReboot) co_return;
  // The player keeps the old account, so the login that the network's SDK already holds is undone.
  if (!agreed) co_return application->GetService<SocialService>().LogoutFromSdks(login.Type);
  auto switched = application->GetService<ApplicationService>().SwitchAccount(login);
  if (!switched) Alerts::TellThatSavingFailed(*application, switched.error().Why);
}

}
