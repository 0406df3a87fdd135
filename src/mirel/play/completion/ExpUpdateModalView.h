#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"

namespace Platform {
class CanvasGroup;
}

namespace Mirel::Dialogs {
class CollectibleOverlayView;
class ModalVfx;
class OverlayVfx;
}

namespace Mirel::Play {

class ExpUpdateModalView : public Component {
public:
  static ExpUpdateModalView& Add(Builder& cover);  // hidden until Init

  // After PlayOutro, `onStart` runs when the panel begins to close, and `onComplete` when it has closed. With
  // `skipTouch` only `onComplete` runs.
  void Init(Action onStart, Action onComplete, bool skipTouch);
  void PlayOutro(bool rewardedWatched) { Run(Leave(rewardedWatched)); }

  Ref<Dialogs::CollectibleOverlayView> Reward;

private:
  Task<> Come();
  Task<> Leave(bool rewardedWatched);

  Action onStart_, onComplete_;
  bool skipTouch_ = false;
  Ref<CanvasGroup> cover_;
  Ref<Dialogs::ModalVfx> panelVfx_;
  Ref<Dialogs::OverlayVfx> scrimVfx_;
};

}
