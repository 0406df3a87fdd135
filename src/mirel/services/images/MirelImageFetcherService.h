/*
 * Gives Mirel's services images by URL, with the outcome as a ServiceResponse.
 */
#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/cache/ImageFetcherService.h"

namespace Mirel {

class MirelImageFetcherService : public BaseService {
public:
  using BaseService::BaseService;

  Task<ServiceResponse<Sprite::Ref>> FetchImage(std::string url) const;
};

}
