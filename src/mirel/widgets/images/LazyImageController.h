#pragma once
#include "mirel/services/Mirel.h"
#include "platform/ui/Image.h"

namespace Mirel::Images {

// A picture from the network. It is fetched when it can be seen, tried a few times, and replaced by another one if it
// never comes.
class LazyImageController : public Component {
public:
  static constexpr int MaxRetryCount = 5;
  using Fetcher = std::function<Task<Platform::Sprite::Ref>(std::string url)>;  // gives none when it fails

  // Where this picture is there already it stays. Once it is loaded the component goes, unless it is to be used again.
  LazyImageController& Init(Fetcher, std::string url, bool selfDestruct = true);
  void CheckLoadImage();
  void UseDefaultAvatar();

  bool IsLoaded() const { return Loaded; }
  const Platform::Sprite::Ref& Sprite() const { return Image->GetSprite(); }

  // Set where it is built
  Ref<Platform::Image> Image;
  Ref<Node> LoadingGhost;  // in its place as long as it loads
  Platform::Sprite::Ref DefaultNoConnectionImage;
  bool IgnoreLazyLoad = false;

private:
  Task<> Load();
  void Show(Platform::Sprite::Ref);
  bool CanBeSeen() const;

  Fetcher Fetch;
  std::string Url;
  bool SelfDestruct = true, LoadingImage = false, Loaded = false;
  int RetryCount = 0;
};

// Looks after the pictures of a page until all are there.
class LazyImageLoader : public Component {
public:
  void LoadImage(LazyImageController&);

private:
  Task<> LoadAll();

  std::vector<Ref<LazyImageController>> ImagesToLoad;
  bool Loading = false;
};

}
