#include "mirel/services/news/NewsletterService.h"

#include "pelto/database/SaveLater.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::News {

void NewsletterService::StartRequestNewsletter() {
  data_ = FirstOrNewLater<NewsletterData>(Utils.Database);
  newsletterTask_ = RequestNewsletter();
}

// The task is kept and awaited again. So an error becomes a failed response, after which the next request tries again.
Task<ServiceResponse<>> NewsletterService::RequestNewsletter() {
  try {
    auto answer = co_await Api().Post<Newsletter>(Wire::MirelApiEndpoint.NewsGet);
    if (answer.Ok()) newsletter_ = std::move(*answer.Record);
    co_return answer;
  } catch (const std::exception& error) { Log::Error("The news could not be fetched: {}", error.what()); }
  co_return Failure(PeltoSupportCode::Unknown);
}

Task<ServiceResponse<Newsletter>> NewsletterService::GetNewsletter() {
  auto request = newsletterTask_.value();
  auto response = co_await request;
  if (response.Fail()) {
    request = RequestNewsletter();
    newsletterTask_ = request;
    response = co_await request;
  }
  co_return ServiceResponse<Newsletter>(newsletter_, response);
}

Task<bool> NewsletterService::HasRecentNews() {
  auto request = newsletterTask_.value();
  (void)co_await request;  // if the request fails, no item is recent
  co_return LatestItemDate(newsletter_) > data_->LatestNewsReadDate;
}

void NewsletterService::ReadNewsletter() {
  if (data_->UpdateLastRead(LatestItemDate(newsletter_))) SaveLater(Utils.Database, data_);
}

}
