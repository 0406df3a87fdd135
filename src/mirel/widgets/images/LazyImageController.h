#pragma once
#include "mirel/services/Mirel.h"
#include "platform/ui/Image.h"

namespace Mirel::Images {

// A picture from the network. It is fetched when it can be seen, tried a few times, and replaced by another one if it
// never comes.
class LazyImageController : public Component {
public:
  static constexpr int MaxRetryCount = 5;

  // Sets the address; a LazyImageLoader or CheckLoadImage starts the download. A picture from the same address stays.
  // With `selfDestruct` this component is destroyed after a successful download, and the picture stays.
  LazyImageController& Init(std::string url, bool selfDestruct = true);
  void CheckLoadImage();
  void UseDefaultAvatar();

  bool IsLoaded() const { return loaded_; }
  bool IsPending() const { return ready_ && !loaded_; }  // false without an address
  const Platform::Sprite::Ref& Sprite() const { return Image->GetSprite(); }

  // Set where it is built
  Ref<Platform::Image> Image;
  Ref<Node> LoadingGhost;  // shown while it loads
  Platform::Sprite::Ref DefaultNoConnectionImage;
  bool IgnoreLazyLoad = false;

private:
  Task<> Load();
  void Show(Platform::Sprite::Ref);
  bool CanBeSeen() const;

  std::string url_;
  bool ready_ = false, selfDestruct_ = true, loadingImage_ = false, loaded_ = false;
  int retryCount_ = 0;
};

// Checks a page's pictures twice a second and starts the downloads of those on the screen, until all are loaded.
class LazyImageLoader : public Component {
public:
  void LoadImage(LazyImageController&);

private:
  Task<> LoadAll();

  std::vector<Ref<LazyImageController>> imagesToLoad_;
  bool loading_ = false;
};

}
