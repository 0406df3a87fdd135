#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Dialogs {
class CollectibleOverlayView;
class ModalVfx;
class OverlayVfx;
}

namespace Mirel::Play {

class ExpUpdateModalView : public Component {
public:
  static ExpUpdateModalView& Add(Builder& cover);  // hidden until Init

  // After PlayOutro the panel closes, and both actions run. With `skipTouch` only `onComplete` runs.
  void Init(Action onStart, Action onComplete, bool skipTouch);
  void PlayOutro(bool rewardedWatched) { Run(Leave(rewardedWatched)); }

  Ref<Dialogs::CollectibleOverlayView> Reward;

private:
  Task<> Come();
  Task<> Leave(bool rewardedWatched);

  Action onStart_, onComplete_;
  bool skipTouch_ = false;
  Ref<Dialogs::ModalVfx> panelVfx_;
  Ref<Dialogs::OverlayVfx> scrimVfx_;
};

}
