/*
 * Connects the error card to the player, analytics and e-mail services. Setup adds the player's ID
 * and the support code to the caller's content, reports a failed call, and only then shows the
 * alert and passes the content to the view. The view calls back into ContactUs when its button is
 * pressed.
 */
#include "mirel/widgets/alerts/ErrorAlert.h"

#include "mirel/services/account/PlayerService.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/share/EmailService.h"
#include "mirel/widgets/controls/Texts.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Alerts {

namespace {

// The type's number is the index, so the entries must keep the order of ErrorModalType: Storage is
// 5 and gets the sixth entry, Unknown. A new type needs an entry here, or the read goes past the
// end.
Share::ContactUsOrigin OriginOf(ErrorModalType type) {
  using enum Share::ContactUsOrigin;
  constexpr Share::ContactUsOrigin origins[] = {ServerError,      Unknown,     FatalError,
                                                UnderMaintenance, ForceUpdate, Unknown};
  return origins[int(type)];
}

}

const Template<ErrorAlert> ErrorAlertTemplate = [](Builder& ui) -> ErrorAlert& {
  return ui.Add(ErrorAlertViewTemplate).Owner().Add<ErrorAlert>();
};

void ErrorAlert::Setup(ErrorAlertView::Content content, std::optional<ServiceResponse<>> response, bool onBoot) {
  auto& players = GetService<Account::PlayerService>();
  // Without a player the ID stays as the caller left it.
  if (players.HasPlayer()) content.PlayerID = players.Player().Id.ToString();
  if (response) content.ErrorCode = Filled(TextKey::network_error_code_format, response->SupportCode.Code());
  // The type and the response are copied into the handler, because `content` is moved away below
  // and the press comes after Setup has returned.
  content.ContactUs = [=, this, type = content.Type] { ContactUs(type, response); };
  if (response) Report(*response, content.Type, onBoot);

  Show().Detach();
  Find<ErrorAlertView>()->Setup(std::move(content));
}

void ErrorAlert::Report(const ServiceResponse<>& response, ErrorModalType type, bool onBoot) {
  auto& analytics = GetService<Analytics::MirelAnalyticsService>();
  analytics.modal_network_error_appeared(response, type == ErrorModalType::ClientInternet, onBoot);
  analytics.ForceSendAnalytics();
}

void ErrorAlert::ContactUs(ErrorModalType type, const std::optional<ServiceResponse<>>& response) {
  GetService<Analytics::MirelAnalyticsService>().contact_us();
  GetService<Share::EmailService>().SendContactEmail(OriginOf(type), response);
}

Task<> ErrorAlert::Hide() {
  Find<ErrorAlertView>()->Hide();
  return Ready();
}

}
