#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Dialogs {
class CollectibleOverlayView;
class ModalVfx;
class OverlayVfx;
}

namespace Mirel::Play {

// The panel that tells what XP was earned, and how it comes and goes.
class ExpUpdateModalView : public Component {
public:
  static ExpUpdateModalView& Add(Builder& cover);  // hidden until Init

  // Waits for PlayOutro. Then `onComplete` hides the cover, and the coins that `onStart` sends to the header fly from
  // where the panel was. With `skipTouch` it waits for nobody, and runs only `onComplete`.
  void Init(Action onStart, Action onComplete, bool skipTouch);
  void PlayOutro(bool rewardedWatched) { Run(Leave(rewardedWatched)); }

  Ref<Dialogs::CollectibleOverlayView> Reward;  // shows the reward on the panel

private:
  Task<> Come();
  Task<> Leave(bool rewardedWatched);

  Action onStart_, onComplete_;
  bool skipTouch_ = false;
  Ref<Dialogs::ModalVfx> panelVfx_;
  Ref<Dialogs::OverlayVfx> scrimVfx_;
};

}
