#include "mirel/widgets/images/LazyImageController.h"

#include "platform/frame/Engine.h"
#include "platform/frame/Wait.h"
#include "platform/object/Guarded.h"
#include "platform/scene/Camera.h"

namespace Mirel::Images {

LazyImageController& LazyImageController::Init(Fetcher fetch, std::string url, bool selfDestruct) {
  Fetch = std::move(fetch);
  SelfDestruct = selfDestruct;
  RetryCount = 0;
  LoadingImage = false;
  if (std::exchange(Url, url) != url) Loaded = false;
  Image->SetEnabled(Loaded);
  return *this;
}

void LazyImageController::CheckLoadImage() {
  if (Fetch && !LoadingImage && !Loaded && (IgnoreLazyLoad || CanBeSeen())) Load().Detach();
}

bool LazyImageController::CanBeSeen() const {
  auto* camera = Camera::Main();
  Vec2 screen = Engine::Current().ScreenSize;
  return !camera || std::ranges::any_of(Place().WorldCorners(), [&](Vec2 corner) {
    return Rect{0, 0, screen.X, screen.Y}.Contains(camera->ToScreen(corner));
  });
}

Task<> LazyImageController::Load() {
  LoadingImage = true;
  if (LoadingGhost) LoadingGhost->SetActive(true);
  auto url = Url;
  auto picture = co_await Fetch(url);
  if (Gone() || url != Url) co_return;

  LoadingImage = false;
  if (picture)
    Show(picture);
  else if (RetryCount++ >= MaxRetryCount)
    UseDefaultAvatar();
}

void LazyImageController::UseDefaultAvatar() { Show(DefaultNoConnectionImage); }

void LazyImageController::Show(Platform::Sprite::Ref picture) {
  if (LoadingGhost) LoadingGhost->SetActive(false);
  Image->SetSprite(std::move(picture));
  Image->SetEnabled(true);
  Loaded = true;
  if (SelfDestruct) Destroy();
}

void LazyImageLoader::LoadImage(LazyImageController& image) {
  ImagesToLoad.push_back(image);
  if (!std::exchange(Loading, true)) Run(LoadAll());
}

Task<> LazyImageLoader::LoadAll() {
  co_await Seconds(0.1);
  while (true) {
    for (auto& image : std::vector(ImagesToLoad))
      if (image) Guarded("A picture could not be loaded", [&] { image->CheckLoadImage(); });
    co_await Seconds(0.5);
    std::erase_if(ImagesToLoad, [](auto& image) { return !image || image->IsLoaded(); });
    if (ImagesToLoad.empty()) break;
  }
  Loading = false;
}

}
