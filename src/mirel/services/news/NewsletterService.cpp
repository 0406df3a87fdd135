#include "mirel/services/news/NewsletterService.h"

#include "pelto/database/Single.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::News {

// Nobody waits for the news.
void NewsletterService::StartRequestNewsletter() {
  Newsletter = FirstOrNew<NewsletterData>(Documents());
  RequestNewsletter().Detach();
}

Task<> NewsletterService::RequestNewsletter() {
  auto answer = co_await Api().Post<Wire::NewsMessageListModel>(Wire::MirelApiEndpoint.NewsGet);
  if (answer.Ok()) News = std::move(answer.Record->News);
}

}
