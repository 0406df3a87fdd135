#pragma once
#include <functional>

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
  // A page that can't be set up stays empty and offers to try again. `giveUp` runs if the player declines.
  void Init(IGenericSceneManager&, HeaderController&, std::function<void()> giveUp = {});

  Ref<ShopFreeCoinsController> CoinsFreePackButton;
  Ref<UfoBagItemVfx> BagItem;
  Ref<FeedbackController> Toast;

private:
  void LoadShop();
  void SetupFreeCoins();
  void OfferToTryAgain();
  void ShowFreeCoinsAd();
  Task<> ClaimFreeCoins();
  void ShowFreeCoinsCooldownFeedback(const std::string& cooldown);

  Ref<IGenericSceneManager> screen_;
  Ref<HeaderController> header_;
  std::function<void()> giveUp_;
  std::shared_ptr<Ads::SwitchRewardedShopFreeCoinsService> rewardedService_;
};

}
