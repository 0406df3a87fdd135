/*
 * Runs the dialog that shows pages. Init connects the buttons and keeps the first address, DidShow
 * loads it, and links to the server's own pages go through Load again. The history in WebView
 * decides whether the back button is visible, so it is updated after each load and each step back.
 */
#include "mirel/widgets/pages/WebViewModalController.h"

#include "mirel/services/pages/WebPageService.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "mirel/widgets/pages/Pages.h"
#include "mirel/widgets/pages/WebViewController.h"

namespace Mirel::Pages {

void WebViewModalController::Init(std::string url) {
  firstUrl_ = std::move(url);
  CloseButton->SetSingleClick([this] { Close(); });
  BackButton->SetClick([this] { GoBack(); });
  WebView->LinkClicked.Subscribe(*this, [this](const std::string& link) { Follow(link); });
}

Task<> WebViewModalController::Load(std::string url) {
  auto& pages = Scene->GetService<WebPageService>();
  auto page =
      co_await Loading::ShowLoading(Scene->GetApplication(), [&] { return pages.Fetch(url); }, /*canCancel=*/true);
  // The dialog can close during the wait, so this check comes before its nodes are used again.
  if (Gone()) co_return;
  if (page.Ok()) WebView->Show(std::move(page.Data));
  BackButton->SetActive(WebView->CanGoBack());
  // A failed fetch closes the dialog only if it has no page yet. After a link that fails, the
  // current page stays.
  if (!WebView->HasPage()) Close();
}

void WebViewModalController::Follow(const std::string& url) {
  if (Scene->GetService<WebPageService>().IsOurs(url))
    Load(url).Detach();
  else
    Open(Scene->GetApplication(), url);
}

void WebViewModalController::GoBack() {
  WebView->GoBack();
  BackButton->SetActive(WebView->CanGoBack());
}

}

namespace Mirel::Dialogs {

LegacyModalSceneData WebView(std::string url) {
  return {"WebViewModal", Pages::WebViewModalTemplate,
          [url](Pages::WebViewModalController& dialog) { dialog.Init(url); }};
}

}
