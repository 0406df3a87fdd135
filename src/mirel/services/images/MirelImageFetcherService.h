#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/cache/ImageFetcherService.h"

namespace Mirel {

// Fetches the pictures that the server names: avatars, badges and those of the news.
class MirelImageFetcherService : public BaseService {
public:
  using BaseService::BaseService;

  Task<ServiceResponse<Sprite::Ref>> FetchImage(std::string url) const;
};

}
