#pragma once
#include "pelto/service/BaseService.h"
#include "platform/draw/Sprite.h"

namespace Pelto {

// Pictures come from the cache, the shipped files or the network. One of only a few pixels counts as missing.
class ImageFetcherService : public BaseService {
public:
  using BaseService::BaseService;

  Task<HttpResponse<Sprite::Ref>> Fetch(std::string url, StepCode, HttpCaller::Progress = {}) const;

private:
  Task<Sprite::Ref> FromCache(std::string url) const;
  Task<HttpResponse<std::string>> Load(std::string url, StepCode, HttpCaller::Progress) const;
};

}
