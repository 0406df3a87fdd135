#pragma once
#include "mirel/services/news/NewsletterData.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"
#include "wire/Content.h"

namespace Mirel::News {

// News of the game.
class NewsletterService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void StartRequestNewsletter();

private:
  Task<> RequestNewsletter();

  std::shared_ptr<NewsletterData> Newsletter;
  std::vector<Wire::NewsMessageModel> News;
};

}
