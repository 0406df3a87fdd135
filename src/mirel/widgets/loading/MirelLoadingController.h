#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/loading/BaseLoadingController.h"
#include "pelto/ui/Template.h"

namespace Mirel::Loading {

class LoadingVfx;

// Blocks presses at once and becomes visible a little later.
class MirelLoadingController : public BaseLoadingController {
public:
  void Show(std::function<void()> onShowComplete = {}) override;
  void Hide() override;

  Ref<Node> Canvas;
  Ref<LoadingVfx> Vfx;
};

extern const Template<MirelLoadingController> LoadingTemplate;

}
