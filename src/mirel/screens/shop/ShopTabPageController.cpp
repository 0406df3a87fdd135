/*
 * Connects the coins page when it is a tab, where giving up leads to the home tab instead of
 * closing a scene.
 */
#include "mirel/screens/shop/ShopTabPageController.h"

#include "mirel/screens/shop/ShopContainerController.h"
#include "mirel/screens/shop/ShopFreeCoinsController.h"
#include "mirel/widgets/header/HeaderController.h"
#include "mirel/widgets/tabs/TabScene.h"

namespace Mirel::Shop {

Task<> ShopTabPageController::OnInit() {
  // This may be called much later, so the reference is tested before use.
  auto goHome = [scene = Ref(Scene())] {
    if (scene) scene->GoTo(Tabs::TabSelect::Home).Detach();
  };
  Container->Init(Scene(), *Scene().Header, goHome);
  Container->CoinsFreePackButton->OfferChanged.Subscribe(*this, [this] { Scene().TabBar->Refresh(); });
  return Ready();
}

}
