/*
 * Registers previews of the shop as a tab page, as a scene of its own and as a single promo code
 * widget. The first two put the same free coins button into opposite states, on offer and cooling
 * down.
 */
#include "drive/previews/Header.h"
#include "mirel/screens/home/HomeTab.h"
#include "mirel/screens/shop/Register.h"
#include "mirel/screens/shop/ShopContainerController.h"
#include "mirel/screens/shop/ShopFreeCoinsController.h"
#include "mirel/screens/shop/ShopScene.h"
#include "mirel/screens/shop/ShopTabPageController.h"
#include "mirel/widgets/coins/ShopPromoCodeController.h"
#include "mirel/widgets/scene/EntryLeaveVfx.h"
#include "mirel/widgets/tabs/TabScene.h"

namespace Drive {

namespace {

void AddOffer(Builder& page) {
  auto& scene = page.Add(Tabs::TabSceneTemplate({Home::HomeTab(), Shop::ShopTab()}));
  // Sets full alpha at once, with no entrance effect to run.
  scene.Vfx->SetAlpha(1);
  FillHeader(*scene.Header, HeaderMode::TabScenes);
  auto& button = *scene.TabBar->GetButton(Tabs::TabSelect::Shop);
  // Marking the button and adding the page below are separate steps, so both have to name the shop
  // tab.
  button.TabButton->SetSelected(true);
  button.ShowMarks(Tabs::TabMark::Free, /*locked=*/false);
  auto& shop = Shop::ShopTabPageTemplate.Under(*scene.TabBar->TabPageParent);
  shop.Container->CoinsFreePackButton->ShowOffer(50, /*withAd=*/true);
}

void AddClock(Builder& page) {
  auto& scene = page.Add(Shop::ShopSceneTemplate);
  FillHeader(*scene.Header, HeaderMode::ShopInGameScene);
  // Uses the same 50 coins as AddOffer, so the previews differ in the button's state and not in
  // the amount.
  scene.Container->CoinsFreePackButton->ShowCooldown(50, TimeSpan(0, 24, 36));
}

void AddPromoCode(Builder& page) {
  auto column = page.Filling("Cards", 22);
  column.Add<Column>(Column::Options{.Spacing = 12, .ExpandWidth = true});
  column.Add(ShopPromoCodeTemplate);
}

const RegisterPreviews Registered{{"shop", AddOffer}, {"shop-clock", AddClock}, {"promo-code", AddPromoCode}};

}

}
