#pragma once
#include "mirel/services/ads/Placements.h"
#include "platform/object/Component.h"

namespace Mirel::Ads {

class AdService;

class BaseBannerController : public Component {
public:
  void Init();  // remembers the position of the content without a banner
  void SetBannerScreenSize();
  void HideBanner();  // moves the content back

  Ref<Node> ScreenContent;  // fills the screen below the banner

protected:
  std::shared_ptr<BannerService> bannerService_;  // null until a placement is chosen

private:
  void SetContentTop(float offset);

  float defaultTop_ = 0;
};

// The banner of the tabs, the coins page and the completion screen.
class TabSceneBannerController : public BaseBannerController {
public:
  void Init(AdService&);
  void ShowNewBanner(MirelBannerType);
  void Show();            // shows the placement that was chosen last
  void SoftHideBanner();  // hides the banner, but doesn't move the content back

private:
  Ref<AdService> adService_;
};

}
