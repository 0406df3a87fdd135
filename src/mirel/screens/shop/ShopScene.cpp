/*
 * Connects the coins page and its header when the page is a screen of its own. The container gets
 * no `giveUp` here, and both the header and the native back button end in Close, which pops the
 * scene.
 */
#include "mirel/screens/shop/ShopScene.h"

#include "mirel/screens/shop/ShopContainerController.h"
#include "mirel/widgets/header/HeaderController.h"
#include "mirel/widgets/routes/SettingsSceneData.h"

namespace Mirel::Shop {

Task<> ShopScene::DidLoad() {
  Container->Init(*this, *Header);
  Header->Init(HeaderContext::ForShop(*this, [this] { OpenSettings(); }, [this] { Close(); }));
  return Ready();
}

void ShopScene::Close() { GetManager<SceneManager>().Pop(); }
void ShopScene::OpenSettings() { PushScene(SettingsSceneData()); }

}
