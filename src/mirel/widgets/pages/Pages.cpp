/*
 * Decides where an address opens: those that WebPageService counts as its own go to the WebView
 * dialog, the others to Open. Show starts the dialog and returns at once, while Read waits until
 * it has closed. The functions for the two documents get an address from ConsentService and pass
 * it to Show, so it takes the same route.
 */
#include "mirel/widgets/pages/Pages.h"

#include "mirel/services/consent/ConsentService.h"
#include "mirel/services/pages/WebPageService.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "mirel/widgets/pages/WebViewModalController.h"
#include "platform/text/Culture.h"

namespace Mirel::Pages {

using Consent::ConsentService;

namespace {

// The member pointer selects the request that supplies the address, so both documents share the
// waiting and the opening.
Task<> OpenDocument(Ref<IApplication> application, Task<ServiceResponse<std::string>> (ConsentService::*getUrl)()) {
  auto& consents = application->GetService<ConsentService>();
  auto url = co_await Loading::ShowLoading(application, [&] { return (consents.*getUrl)(); });
  Show(*application, url.Data);
}

}

void Show(IApplication& application, const std::string& url) {
  if (application.GetService<WebPageService>().IsOurs(url))
    application.GetManager<SceneManager>().PushOverlay(Dialogs::WebView(url)).Detach();
  else
    Open(application, url);
}

void Open(IApplication& application, const std::string& url) {
  // The check runs on a lower-case copy, so a scheme in capitals passes too, while the application
  // gets the address unchanged. An empty address ends in the warning.
  auto lower = Culture::Invariant().Lower(url);
  if (lower.starts_with("http://") || lower.starts_with("https://"))
    application.OpenUrl(url);
  else
    Log::Warning("This address is no web page, so it stays closed.");
}

// The address is taken by value, because the coroutine still needs it after its first wait, when a
// caller's string could be gone.
Task<bool> Read(Ref<IApplication> application, std::string url) {
  auto& pages = application->GetService<WebPageService>();
  if (!pages.IsOurs(url)) {
    Open(*application, url);
    co_return true;
  }
  // Only the success of this fetch matters here: it keeps a dialog from opening for a page that
  // can't be had. The dialog gets just the address and fetches the page itself.
  auto page = co_await Loading::ShowLoading(application, [&] { return pages.Fetch(url); }, /*canCancel=*/true);
  if (page.Fail()) co_return false;
  auto dialog = co_await application->GetManager<SceneManager>().PushOverlay(Dialogs::WebView(url));
  co_await dialog->WaitForExit();
  co_return true;
}

Task<> OpenPrivacyPolicy(Ref<IApplication> application) {
  return OpenDocument(application, &ConsentService::GetPrivacyPolicyUrl);
}

Task<> OpenTermsOfUse(Ref<IApplication> application) {
  return OpenDocument(application, &ConsentService::GetTermsOfServiceUrl);
}

ButtonController& AddLink(Builder& row, std::string name, TextKey label) {
  Stack pill{.Height = 50, .Grow = 1, .Spacing = 8, .Padding = Margins::Of(14, 0), .Stretch = false};
  auto face = row.Pressable("Secondary", pill, Axis::Horizontal);
  face.Text("pill", label);
  face.Icon("document", 19, "soft");
  return Clickable(std::move(name), face.Control());
}

}
