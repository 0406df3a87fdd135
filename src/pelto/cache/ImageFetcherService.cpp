#include "pelto/cache/ImageFetcherService.h"

#include "pelto/cache/FileCacheService.h"
#include "platform/frame/Wait.h"
#include "platform/text/Text.h"

namespace Pelto {

namespace {

constexpr float MinSpriteWidth = 16;

// A key contains only the path of the address, because the game's own server has another port at each start.
std::string KeyOf(std::string_view url) {
  auto host = url.find("://");
  auto path = host == url.npos ? 0 : std::min(url.find('/', host + 3), url.size());
  return std::to_string(StableHash(url.substr(path)));
}

Task<Sprite::Ref> Make(std::string bytes, std::string name) {
  auto sprite = co_await InBackground([bytes, name] { return Sprite::FromBytes(bytes, name); });
  co_return sprite && sprite->Size.X >= MinSpriteWidth ? sprite : nullptr;
}

}

Task<HttpResponse<Sprite::Ref>> ImageFetcherService::Fetch(std::string url, StepCode step,
                                                           HttpCaller::Progress progress) const {
  if (auto sprite = co_await FromCache(url)) co_return HttpResponse<Sprite::Ref>{sprite, {}, {.Step = step}};

  auto response = co_await Load(url, step, std::move(progress));
  auto sprite = response.Data ? co_await Make(*response.Data, url) : nullptr;
  if (sprite) co_await GetService<FileCacheService>().Set(KeyOf(url), *response.Data);
  co_return response.ChangeData(sprite ? std::optional(sprite) : std::nullopt);
}

Task<Sprite::Ref> ImageFetcherService::FromCache(std::string url) const {
  const auto& cache = GetService<FileCacheService>();
  auto bytes = co_await cache.Get(KeyOf(url));
  if (!bytes) co_return nullptr;

  auto sprite = co_await Make(std::move(*bytes), url);
  if (!sprite) co_await cache.Remove(KeyOf(url));
  co_return sprite;
}

Task<HttpResponse<std::string>> ImageFetcherService::Load(std::string url, StepCode step,
                                                          HttpCaller::Progress progress) const {
  return Shipped().Has(url) ? Shipped().LoadBytes(url, step) : Http().GetBytes(url, step, std::move(progress));
}

}
