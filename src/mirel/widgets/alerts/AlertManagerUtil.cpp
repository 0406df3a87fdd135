/*
 * Opens the alerts for calls that failed, for addresses that no program opens and for a game that
 * can't be played now. The public functions create an ErrorAlert through the AlertManager with a
 * handler for the back press, fill an ErrorAlertView::Content and hand it to Setup. TextsFor picks
 * the type and texts from the response, and Close takes an alert away before it runs what comes
 * next. Only the two functions for failed calls pass the response on, which makes Setup add an
 * error code and report the failure.
 */
#include "mirel/widgets/alerts/AlertManagerUtil.h"

#include "mirel/services/locale/TextService.h"
#include "mirel/widgets/alerts/ErrorAlert.h"
#include "mirel/widgets/alerts/SavingAlert.h"
#include "pelto/alert/AlertManager.h"
#include "pelto/text/TextKeys.h"
#include "platform/data/Encoding.h"
#include "platform/device/Clipboard.h"
#include "platform/text/Format.h"

namespace Mirel::Alerts {

namespace {

// One more than the default Priority of 30 in ErrorAlertView::Content. If that default is raised,
// this has to go up too.
constexpr int NoticePriority = 31;  // is shown above the alert of a call that failed for the same reason

// The back handler of alerts that have to be answered with their button.
void StayPut(BaseAlertController&) {}

// Fills in only the type, title and description; the caller adds the buttons. The narrow cases
// come first: a full disk gives Storage with the text for SavingText::DiskFull, even if
// IsServerError is true for that response as well. Whatever matches no case is shown as a missing
// connection.
ErrorAlertView::Content TextsFor(IApplication& application, const ServiceResponse<>& response) {
  if (auto why = DiskFailure(response)) {
    auto& texts = application.GetService<Locale::TextService>();
    return {
        .Type = ErrorModalType::Storage, .Title = TextOf(texts, SavingText::Title), .Description = TextOf(texts, *why)};
  }
  if (response.Status == ApiResponseStatus::WrongFolder) {
    auto text = TextOf(application.GetService<Locale::TextService>(), SavingText::ProgressReplaced);
    return {.Type = ErrorModalType::Storage,
            .Title = Words(TextKey::fatal_error_title),
            .Description = FormatText(text, response.Message)};
  }
  if (response.IsServerError())
    return {.Type = ErrorModalType::Server,
            .Title = Words(TextKey::network_error_server_error_title),
            .Description = Words(TextKey::network_error_server_error_message)};
  return {.Type = ErrorModalType::ClientInternet,
          .Title = Words(TextKey::network_error_no_internet_title),
          .Description = Words(TextKey::network_error_no_internet_message)};
}

// Both parameters are taken by value, because the coroutine goes on after the click handler that
// passed them has returned. `then` runs once HideAndDestroy has finished, so a retry that fails at
// once opens its new alert after the old one. An empty `then` only closes.
Task<> Close(Ref<BaseAlertController> alert, Action then) {
  co_await alert->HideAndDestroy();
  if (then) then();
}

// `content.PrimaryAction` is the caller's `onOk` and isn't wrapped in Close, so the button runs it
// and the alert stays.
void ShowNotice(IApplication& application, ErrorAlertView::Content content) {
  content.Priority = NoticePriority;
  application.GetManager<AlertManager>().Create<ErrorAlert>(StayPut).Setup(std::move(content));
}

}

void ShowNotCancelableError(IApplication& application, const ServiceResponse<>& response, Action retry, bool onBoot) {
  auto& alert = application.GetManager<AlertManager>().Create<ErrorAlert>(StayPut);
  auto content = TextsFor(application, response);
  content.PrimaryButtonText = Words(TextKey::network_error_button_retry);
  content.PrimaryAction = [alert = Ref(alert), retry] { Close(alert, retry).Detach(); };
  alert.Setup(std::move(content), response, onBoot);
}

// Back and the close button both end in `cancel`, after the alert has closed. With an empty
// `cancel` they only close it.
void ShowCancelableError(IApplication& application, const ServiceResponse<>& response, Action retry, Action cancel) {
  auto onBack = [cancel](BaseAlertController& alert) { Close(alert, cancel).Detach(); };
  auto& alert = application.GetManager<AlertManager>().Create<ErrorAlert>(onBack);
  auto content = TextsFor(application, response);
  content.PrimaryButtonText = Words(TextKey::network_error_button_retry);
  content.PrimaryAction = [alert = Ref(alert), retry] { Close(alert, retry).Detach(); };
  content.CanBeClosed = true;
  content.CloseAction = [alert = Ref(alert), cancel] { Close(alert, cancel).Detach(); };
  alert.Setup(std::move(content), response);
}

void OfferToCopy(IApplication& application, const std::string& address) {
  // If an e-mail's address ends in `body=Hi%20there`, the text is "Hi there". Without a '=' the
  // whole address is decoded, as rfind gives npos and npos + 1 is 0.
  auto text = address.starts_with("mailto:") ? PercentDecode(address.substr(address.rfind('=') + 1)) : address;
  if (Clipboard::Text() == text) return;  // it was copied when the player shared it

  auto onBack = [](BaseAlertController& alert) { Close(alert, {}).Detach(); };
  auto& alert = application.GetManager<AlertManager>().Create<ErrorAlert>(onBack);
  // No response is passed, so there is no error code and no report. The ClientInternet type also
  // makes the view hide its contact button.
  alert.Setup({.Type = ErrorModalType::ClientInternet,
               .Title = Words(TextKey::nothing_opens_title),
               .Description = Words(TextKey::nothing_opens_text),
               .PrimaryButtonText = Words(TextKey::nothing_opens_button),
               .PrimaryAction =
                   [alert = Ref<BaseAlertController>(alert), text] {
                     Clipboard::Copy(text);
                     Close(alert, {}).Detach();
                   },
               .CanBeClosed = true,
               .CloseAction = [alert = Ref<BaseAlertController>(alert)] { Close(alert, {}).Detach(); }});
}

void ShowUnderMaintenance(IApplication& application, Action onOk) {
  ShowNotice(application, {.Type = ErrorModalType::UnderMaintenance,
                           .Title = Words(TextKey::under_maintenance_title),
                           .Description = Words(TextKey::under_maintenance_description),
                           .PrimaryButtonText = Words(TextKey::ok_label),
                           .PrimaryAction = std::move(onOk)});
}

void ShowForceUpdate(IApplication& application, Action onOk) {
  ShowNotice(application, {.Type = ErrorModalType::ForceUpdate,
                           .Title = Words(TextKey::force_update_title),
                           .Description = Words(TextKey::force_update_description),
                           .PrimaryButtonText = Words(TextKey::force_update_button),
                           .PrimaryAction = std::move(onOk)});
}

}
