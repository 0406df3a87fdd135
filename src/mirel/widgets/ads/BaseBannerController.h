#pragma once
#include "mirel/services/ads/Placements.h"
#include "platform/object/Component.h"

namespace Mirel::Ads {

class AdService;

// Makes room for a banner at the top of a screen.
class BaseBannerController : public Component {
public:
  void Init();  // remembers how the content lies without a banner
  void SetBannerScreenSize();
  void HideBanner();  // and gives the room back

  Ref<Node> ScreenContent;  // fills the screen; its top edge is moved

protected:
  std::shared_ptr<BannerService> bannerService_;  // null until a placement is chosen

private:
  void SetContentTop(float offset);

  float defaultTop_ = 0;
};

// The banner of the tab pages, the coins page and the completion screen.
class TabSceneBannerController : public BaseBannerController {
public:
  void Init(AdService&);
  void ShowNewBanner(MirelBannerType);
  void Show();            // the placement that was chosen last
  void SoftHideBanner();  // the room stays free

private:
  Ref<AdService> adService_;
};

}
