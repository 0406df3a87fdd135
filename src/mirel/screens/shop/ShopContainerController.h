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

// The contents of the coins page, which is both a tab and a screen of its own.
class ShopContainerController : public Component {
public:
  // If the page can't be filled, the player can try again. `giveUp` is called if the player declines.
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
