/*
 * Shows an error that the game can't go on from. Setup reports the error to analytics first and
 * then fills the same card that ErrorAlert uses. The only button left on it is the one for
 * contacting support.
 */
#include "mirel/widgets/alerts/FatalErrorAlert.h"

#include "mirel/services/account/PlayerService.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/share/EmailService.h"
#include "pelto/text/TextKeys.h"
#include "platform/log/Log.h"

namespace Mirel::Alerts {

const Template<FatalErrorAlert> FatalErrorAlertTemplate = [](Builder& ui) -> FatalErrorAlert& {
  return ui.Add(ErrorAlertViewTemplate).Owner().Add<FatalErrorAlert>();
};

void FatalErrorAlert::Setup(const std::string& bootObjectName, std::exception_ptr error,
                            std::function<void()> contactUs) {
  auto what = Log::Describe(error);
  auto& analytics = GetService<Analytics::MirelAnalyticsService>();
  analytics.modal_fatal_error_appeared(bootObjectName, what);
  analytics.ForceSendAnalytics();

  auto& players = GetService<Account::PlayerService>();
  Show().Detach();
  // The main button is hidden because neither its text nor its action is set, and the close button
  // because CanBeClosed stays false. The Fatal type keeps the contact button.
  Find<ErrorAlertView>()->Setup({
      .Type = ErrorModalType::Fatal,
      .Title = Words(TextKey::fatal_error_title),
      .Description = Words(TextKey::fatal_error_message),
      .PlayerID = players.HasPlayer() ? players.Player().Id.ToString() : "",
      .ContactUs =
          [=, this] {
            // `bootObjectName` and `what` are copies held by the handler, so the e-mail describes
            // the same error as the report, however late the button is pressed.
            GetService<Share::EmailService>().SendContactEmail(Share::ContactUsOrigin::FatalError, bootObjectName,
                                                               what);
            if (contactUs) contactUs();
          },
  });
}

}
