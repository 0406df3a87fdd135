/*
 * Describes two account dialogs as scene data and fills in their parts when they are set up. In
 * the sign-in offer, a network button starts DoLogin, which ends by handing over to ConfirmLogin
 * or by showing a failure. Signing in and declining share `busy_`, so neither can start while the
 * other is under way. The dialog for the saved account does no work itself: it only returns
 * whether the player pressed OK.
 */
#include "mirel/widgets/account/AccountModals.h"

#include "mirel/services/account/SaveProgressIncentiveService.h"
#include "mirel/services/account/SocialService.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/locale/DateWords.h"
#include "mirel/services/locale/NumberWords.h"
#include "mirel/services/statistics/GameStatisticsService.h"
#include "mirel/widgets/account/SocialLoginHelper.h"
#include "mirel/widgets/controls/FeedbackController.h"
#include "mirel/widgets/controls/KeyedButton.h"
#include "mirel/widgets/controls/Verbatim.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Account {

using Analytics::MirelAnalyticsService;

LegacyModalSceneData SaveAccountIncentive() {
  auto setUp = [](SaveAccountIncentiveModal& dialog) { dialog.Init(); };
  return {"SaveAccountIncentiveModal", SaveAccountIncentiveModalTemplate, setUp};
}

LegacyModalSceneData AccountSaved(const AccountSummary& summary, bool isLocal, const std::string& name) {
  // Copies the summary and the name, because the dialog is set up after this function has returned
  // and its references may be gone.
  auto setUp = [=](AccountSavedModal& dialog) { dialog.Init(summary, isLocal, name); };
  return {"AccountSavedModal", AccountSavedModalTemplate, setUp};
}

void SummaryLabels::Show(const AccountSummary& summary) const {
  Puzzles->SetText(std::to_string(summary.PuzzlesSolved));
  Level->SetText(std::to_string(summary.Level));
  Streak->SetText(std::to_string(summary.ChamaStreak));
  Coins->SetText(NumberWords(summary.Coins));
}

void SaveAccountIncentiveModal::Init() {
  Parts.Summary.Show(Scene->GetService<Puzzle::GameStatisticsService>().GetAccountSummary());
  Offer(*Parts.GoogleSignInButton, SocialLoginType::GoogleSignIn);
  Offer(*Parts.PlayGamesButton, SocialLoginType::PlayGames);
  Offer(*Parts.AppleLoginButton, SocialLoginType::AppleSignIn);
  Parts.CloseButton->SetClick([this] { Decline(/*dontAsk=*/false); });
  Parts.DontAskButton->SetClick([this] { Decline(/*dontAsk=*/true); });
  Parts.DontAskButton->SetActive(Scene->GetService<SaveProgressIncentiveService>().ShouldShowDontAsk());
}

void SaveAccountIncentiveModal::DidShow() {
  Scene->GetService<MirelAnalyticsService>().modal_social_login_incentive_appeared();
}

void SaveAccountIncentiveModal::Offer(ButtonController& button, SocialLoginType type) {
  // The button of a network that SocialService doesn't support is hidden.
  button.SetActive(Scene->GetService<SocialService>().Supported(type));
  button.SetClick([this, type] { DoLogin(type).Detach(); });
}

Task<> SaveAccountIncentiveModal::DoLogin(SocialLoginType type) {
  // The exchange returns the old value, so a second press during a login finds true and leaves.
  if (std::exchange(busy_, true)) co_return;
  // Taken before the wait, so that ConfirmLogin can run after this dialog and its scene are gone.
  Ref application = Scene->GetApplication();
  auto response = co_await SocialLoginHelper::LoginToNetwork(application, type, SocialConnectOrigin::IncentiveModal);
  // The dialog may have been destroyed during the login, and then its members must not be touched.
  if (Gone()) co_return;
  // `busy_` stays true here, so that no button can decide anything else while the dialog closes.
  if (response.Ok())
    co_return CloseThen(
        [application, login = response.Data] { SocialLoginHelper::ConfirmLogin(application, login).Detach(); });

  // Only a login that didn't succeed gives the buttons back, so the player can try again or
  // decline.
  busy_ = false;
  SocialLoginHelper::ShowLoginFailure(*Parts.Toast, response.Data.Status);
}

void SaveAccountIncentiveModal::Decline(bool dontAsk) {
  // While a login is running, the close button and "don't ask" do nothing.
  if (std::exchange(busy_, true)) return;
  Scene->GetService<MirelAnalyticsService>().modal_social_login_incentive_declined();
  Scene->GetService<SaveProgressIncentiveService>().OnModalShown(dontAsk);
  Close();
}

void AccountSavedModal::Init(const AccountSummary& summary, bool isLocal, const std::string& name) {
  Parts.Title->SetTextKey(isLocal ? TextKey::switch_account_saved_title : TextKey::switch_account_remote_account_title);
  // If another account takes over, the text depends on whether the replaced one has a name with
  // which it can be opened again.
  Parts.Description->SetTextKey(isLocal        ? TextKey::switch_account_saved_description
                                : name.empty() ? TextKey::switch_account_saved_description_reset
                                               : TextKey::switch_account_saved_description_kept);
  Parts.Description->SetVariables(Verbatim(name));
  // Hidden only if the account is local and has no name. The warning about a replacement is shown
  // in either case.
  Parts.Description->Owner().SetActive(!isLocal || !name.empty());
  Parts.CurrentAccount->SetTextKey(isLocal ? TextKey::switch_account_current : TextKey::switch_account_server);
  Parts.CreationDate->SetVariables(DateWords(summary.DateCreated));
  Parts.Summary.Show(summary);
  // Even an empty action gives the dialog a result, which ConfirmLogin takes as consent. The plain
  // Close below gives none.
  Parts.OkButton->SetClick([this] { CloseThen({}); });
  // Without a name, the player has no way back to the replaced account. Enter is then left out, so
  // that a stray key can't confirm the loss.
  bool erasesThisAccount = !isLocal && name.empty();
  if (!erasesThisAccount) Parts.OkButton->Owner().Add<ButtonKey>(Key::Enter);
  Parts.CloseButton->SetClick([this] { Close(); });
}

}
