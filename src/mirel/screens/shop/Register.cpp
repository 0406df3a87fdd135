#include "mirel/screens/shop/Register.h"

#include "mirel/screens/shop/ShopScene.h"
#include "mirel/screens/shop/ShopTabPageController.h"
#include "mirel/services/ads/AdService.h"
#include "mirel/services/ads/FreeCoinsService.h"
#include "pelto/database/StoreError.h"
#include "pelto/scene/DefineScene.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Shop {

// If the stored claims can't be read, the coins page tells the player. The tab bar must not fail because of that.
static Tabs::TabMark FreeCoinsMark(IGenericSceneManager& screen) {
  try {
    bool offered = screen.GetService<Ads::AdService>().GetRewardedShopFreeCoinsService()->CanOfferCoins();
    return offered ? Tabs::TabMark::Free : Tabs::TabMark::None;
  } catch (const StoreError&) { return Tabs::TabMark::None; }
}

Tabs::Tab ShopTab() {
  return {.Select = Tabs::TabSelect::Shop,
          .Name = "ShopTab",
          .Icon = "bag",
          .Title = TextKey::shop_tab,
          .Page = ShopTabPageTemplate,
          .Banner = Ads::MirelBannerType::Shop,
          .Mark = FreeCoinsMark};
}

void RegisterScenes() { DefineScene(ShopSceneData().SceneName(), ShopSceneTemplate); }

}
