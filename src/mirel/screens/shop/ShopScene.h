#pragma once
#include "mirel/widgets/routes/ShopSceneData.h"
#include "mirel/widgets/scene/MirelBaseScene.h"
#include "pelto/ui/Template.h"

namespace Mirel {
class HeaderController;
}

namespace Mirel::Shop {

class ShopContainerController;

// The coins page in front of a puzzle or its completion screen.
class ShopScene : public MirelBaseScene<ShopSceneData> {
public:
  Ref<HeaderController> Header;
  Ref<ShopContainerController> Container;

protected:
  Task<> DidLoad() override;
  void PerformNativeBackClick() override { Close(); }

private:
  void Close();
  void OpenSettings();
};

extern const Template<ShopScene> ShopSceneTemplate;

}
