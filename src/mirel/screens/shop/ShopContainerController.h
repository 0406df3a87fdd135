#pragma once
#include "mirel/services/Mirel.h"
#include "platform/object/Component.h"

namespace Mirel {
class FeedbackController;
class HeaderController;
class IGenericSceneManager;
class UfoBagItemVfx;
}
namespace Mirel::Ads {
class SwitchRewardedShopFreeCoinsService;
}

namespace Mirel::Shop {

class ShopFreeCoinsController;

// What the coins page holds, as a tab and as a screen: free coins, from the ad to their flight into the header.
class ShopContainerController : public Component {
public:
  void Init(IGenericSceneManager&, HeaderController&);

  Ref<ShopFreeCoinsController> CoinsFreePackButton;
  Ref<UfoBagItemVfx> BagItem;
  Ref<FeedbackController> Toast;

private:
  void ShowFreeCoinsAd();
  Task<> ClaimFreeCoins();
  void ShowFreeCoinsCooldownFeedback(const std::string& cooldown);

  Ref<IGenericSceneManager> screen_;
  Ref<HeaderController> header_;
  std::shared_ptr<Ads::SwitchRewardedShopFreeCoinsService> rewardedService_;
};

}
