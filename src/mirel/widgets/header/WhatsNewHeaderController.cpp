/*
 * Marks the news button while there is unread news and opens the news when it is pressed. Both
 * tasks run detached from their caller, so after waiting they check Gone before they touch the
 * component.
 */
#include "mirel/widgets/header/WhatsNewHeaderController.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/news/NewsletterService.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "mirel/widgets/news/WhatIsNewModalController.h"

namespace Mirel {

void WhatsNewHeaderController::Init(IGenericSceneManager& screen) {
  screen_ = screen;
  Button->SetClick([this] { OpenNews().Detach(); });
  ShowTagIfUnread().Detach();
}

Task<> WhatsNewHeaderController::ShowTagIfUnread() {
  bool unread = co_await screen_->GetService<News::NewsletterService>().HasRecentNews();
  if (!Gone()) ExclamationTag->SetActive(unread);
}

Task<> WhatsNewHeaderController::OpenNews() {
  auto& news = screen_->GetService<News::NewsletterService>();
  auto& analytics = screen_->GetService<Analytics::MirelAnalyticsService>();
  auto fetch = [&] {
    analytics.whatsnew_button_clicked();
    return news.GetNewsletter();
  };
  auto response = co_await Loading::ShowLoading(screen_->GetApplication(), fetch, /*canCancel=*/true);
  if (response.Fail() || Gone()) co_return;

  screen_->LegacyPushOverlay(Dialogs::WhatIsNewModal(response.Data.News));
  // The news counts as read only after it was fetched and shown; a failed request leaves the tag
  // as it was.
  news.ReadNewsletter();
  ExclamationTag->SetActive(false);
}

}
