/*
 * Downloads pictures when they come into view and tries again after failures. LazyImageLoader goes
 * through its queue at intervals and calls CheckLoadImage, which starts Load unless a download is
 * running or the picture is there. Pictures leave the queue when they are loaded, destroyed or
 * without an address.
 */
#include "mirel/widgets/images/LazyImageController.h"

#include "mirel/services/images/MirelImageFetcherService.h"
#include "platform/frame/Engine.h"
#include "platform/frame/Wait.h"
#include "platform/object/Guarded.h"
#include "platform/scene/Camera.h"

namespace Mirel::Images {

namespace {

MirelImageFetcherService& Fetcher() {
  auto* application = Engine::Current().Tree.Root().FindBelow<IServiceProvider>();
  if (!application) throw std::logic_error("A picture can't be fetched without the application.");
  return application->GetService<MirelImageFetcherService>();
}

}

LazyImageController& LazyImageController::Init(std::string url, bool selfDestruct) {
  ready_ = !url.empty();
  selfDestruct_ = selfDestruct;
  retryCount_ = 0;
  loadingImage_ = false;
  // The same address keeps a loaded picture; another one hides the old picture until the new one
  // has arrived.
  if (std::exchange(url_, url) != url) loaded_ = false;
  Image->SetEnabled(loaded_);
  return *this;
}

void LazyImageController::CheckLoadImage() {
  if (ready_ && !loadingImage_ && !loaded_ && (IgnoreLazyLoad || CanBeSeen())) Load().Detach();
}

bool LazyImageController::CanBeSeen() const {
  auto* camera = Camera::Main();
  Vec2 screen = Engine::Current().ScreenSize;
  // One corner on the screen is enough, and without a main camera every picture counts as visible.
  return !camera || std::ranges::any_of(Place().WorldCorners(), [&](Vec2 corner) {
    return Rect{0, 0, screen.X, screen.Y}.Contains(camera->ToScreen(corner));
  });
}

Task<> LazyImageController::Load() {
  loadingImage_ = true;
  if (LoadingGhost) LoadingGhost->SetActive(true);
  auto url = url_;
  auto picture = co_await Fetcher().FetchImage(url);
  // Init may have set another address in the meantime. This result is then dropped, and
  // loadingImage_ is left alone because it now belongs to the newer address.
  if (Gone() || url != url_) co_return;

  loadingImage_ = false;
  if (picture.Ok()) {
    Show(picture.Data);
    if (selfDestruct_) Destroy();
  } else if (retryCount_++ >= MaxRetryCount) {
    // The first five failures see counts from 0 to 4 and leave the picture pending; the sixth sees
    // 5 and ends the retries, because Show also sets loaded_.
    UseDefaultAvatar();
  }
}

void LazyImageController::UseDefaultAvatar() { Show(DefaultNoConnectionImage); }

void LazyImageController::Show(Platform::Sprite::Ref picture) {
  if (LoadingGhost) LoadingGhost->SetActive(false);
  Image->SetSprite(std::move(picture));
  Image->SetEnabled(true);
  loaded_ = true;
}

void LazyImageLoader::LoadImage(LazyImageController& image) {
  imagesToLoad_.push_back(image);
  if (!std::exchange(loading_, true)) Run(LoadAll());
}

Task<> LazyImageLoader::LoadAll() {
  co_await Seconds(0.1);
  while (true) {
    // Works on a copy, so that the loop stays valid if the queue grows during the pass.
    for (auto& image : std::vector(imagesToLoad_))
      if (image) Guarded("A picture could not be loaded", [&] { image->CheckLoadImage(); });
    co_await Seconds(0.5);
    std::erase_if(imagesToLoad_, [](auto& image) { return !image || !image->IsPending(); });
    if (imagesToLoad_.empty()) break;
  }
  loading_ = false;
}

}
