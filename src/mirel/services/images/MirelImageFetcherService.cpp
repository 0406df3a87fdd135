/*
 * Fetches an image through the general ImageFetcherService under the ImageGet step, and turns a
 * reply without data into a failure of that step.
 */
#include "mirel/services/images/MirelImageFetcherService.h"

#include "wire/api/MirelApiEndpoint.h"

namespace Mirel {

Task<ServiceResponse<Sprite::Ref>> MirelImageFetcherService::FetchImage(std::string url) const {
  constexpr auto step = Wire::MirelApiEndpoint.ImageGet;
  auto answer = co_await GetService<ImageFetcherService>().Fetch(std::move(url), step);
  if (!answer.Data) co_return Failure(step);
  co_return Success(*answer.Data, answer);
}

}
