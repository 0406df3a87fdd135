#pragma once
#include "mirel/services/Mirel.h"
#include "platform/ui/Image.h"

namespace Mirel::Images {

// The picture is downloaded when it becomes visible. If that fails several times, another picture replaces it.
class LazyImageController : public Component {
public:
  static constexpr int MaxRetryCount = 5;

  // A LazyImageLoader or CheckLoadImage starts the download. With `selfDestruct` only the picture stays after it.
  LazyImageController& Init(std::string url, bool selfDestruct = true);
  void CheckLoadImage();
  void UseDefaultAvatar();

  bool IsLoaded() const { return loaded_; }
  bool IsPending() const { return ready_ && !loaded_; }  // false if there is no address
  const Platform::Sprite::Ref& Sprite() const { return Image->GetSprite(); }

  // The code that creates this component sets these members.
  Ref<Platform::Image> Image;
  Ref<Node> LoadingGhost;  // shown during the download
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

// Looks at the pictures of a page twice a second and starts to download those that are visible, until all are loaded.
class LazyImageLoader : public Component {
public:
  void LoadImage(LazyImageController&);

private:
  Task<> LoadAll();

  std::vector<Ref<LazyImageController>> imagesToLoad_;
  bool loading_ = false;
};

}
