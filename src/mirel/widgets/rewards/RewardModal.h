#pragma once
#include "mirel/services/ads/Placements.h"
#include "mirel/widgets/dialogs/BaseLegacyModal.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "mirel/widgets/rewards/CollectibleOverlayView.h"

namespace Mirel::Dialogs {

// The base class of dialogs that give a reward. The player can close them only by collecting it.
class RewardModal : public BaseLegacyModal {
public:
  void DidShow() override { View->PlayIntro(); }

  Ref<CollectibleOverlayView> View;

protected:
  void BindButtons(Ads::RewardedService);  // null if the dialog offers no ad
  virtual Task<> Collect() = 0;
  virtual void OnAdWatched() = 0;

  bool claiming_ = false;  // the server was asked for the reward, so no ad may start any more
};

// The dialog's only content is a CollectibleOverlayView, which it keeps as `View`.
template <std::derived_from<BaseLegacyModal> Dialog>
Dialog& AddRewardModal(Builder& ui) {
  auto panel = DialogPanel(ui);
  auto& dialog = panel.Add<Dialog>();
  dialog.View = CollectibleOverlayView::Add(panel);
  return dialog;
}

}
