#pragma once
#include "mirel/services/news/NewsletterData.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"
#include "wire/Content.h"

namespace Mirel::News {

using Newsletter = Wire::NewsMessageListModel;
using NewsItem = Wire::NewsMessageModel;

// The news are fetched once in a run.
class NewsletterService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void StartRequestNewsletter();                      // doesn't wait for the answer
  Task<ServiceResponse<Newsletter>> GetNewsletter();  // requests the news again if the last request has failed
  Task<bool> HasRecentNews();
  void ReadNewsletter();

private:
  Task<ServiceResponse<>> RequestNewsletter();

  std::optional<Task<ServiceResponse<>>> newsletterTask_;
  Newsletter newsletter_;  // empty until a request has succeeded
  std::shared_ptr<NewsletterData> data_;
};

}
