#pragma once
#include "pelto/service/BaseService.h"
#include "platform/draw/Sprite.h"

namespace Pelto {

// Finds pictures by their address: in the cache, among the files that ship with the game, or on the network. A picture
// that is broken or only a few pixels large counts as missing and isn't kept.
class ImageFetcherService : public BaseService {
public:
  using BaseService::BaseService;

  Task<HttpResponse<Sprite::Ref>> Fetch(std::string url, StepCode, HttpCaller::Progress = {}) const;

private:
  Task<Sprite::Ref> FromCache(std::string url) const;
  Task<HttpResponse<std::string>> Load(std::string url, StepCode, HttpCaller::Progress) const;
};

}
