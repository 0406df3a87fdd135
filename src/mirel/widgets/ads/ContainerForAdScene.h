#pragma once
#include "mirel/widgets/routes/ContainerForAdSceneData.h"
#include "pelto/scene/BaseOverlayScene.h"
#include "pelto/ui/Template.h"

namespace Platform {
class Button;
}

namespace Mirel::Ads {

// Lies under a full-screen ad. If the ad never reports its end, the player can close this screen by pressing it.
class ContainerForAdScene : public BaseOverlayScene<ContainerForAdSceneData> {
public:
  Ref<Button> FallbackButton;

protected:
  Task<> DidLoad() override;
  Task<> DidAppear() override;

private:
  Task<> DelayedClose(bool watchedReward);

  bool closing_ = false;
};

extern const Template<ContainerForAdScene> ContainerForAdTemplate;

}
