#pragma once
#include "mirel/widgets/routes/ContainerForAdSceneData.h"
#include "pelto/scene/BaseOverlayScene.h"
#include "pelto/ui/Template.h"

namespace Platform {
class Button;
}

namespace Mirel::Ads {

// Lies under a full-screen ad. Should the ad never report its end, a tap anywhere closes it.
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
