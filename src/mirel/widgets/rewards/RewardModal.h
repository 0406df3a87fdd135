#pragma once
#include "mirel/services/ads/Placements.h"
#include "mirel/widgets/dialogs/BaseLegacyModal.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "mirel/widgets/rewards/CollectibleOverlayView.h"

namespace Mirel::Dialogs {

// A dialog that hands over a reward, which an ad may increase first. It closes only by collecting.
class RewardModal : public BaseLegacyModal {
public:
  void DidShow() override { View->PlayIntro(); }

  Ref<CollectibleOverlayView> View;

protected:
  void BindButtons(Ads::RewardedService);  // may be null if the view offers no ad
  virtual Task<> Collect() = 0;
  virtual void OnAdWatched() = 0;

  bool claiming_ = false;  // the server was asked for the reward; no ad starts after that
};

// The template of a dialog that shows only a CollectibleOverlayView, which it keeps as `View`.
template <std::derived_from<BaseLegacyModal> Dialog>
Dialog& AddRewardModal(Builder& ui) {
  auto panel = DialogPanel(ui);
  auto& dialog = panel.Add<Dialog>();
  dialog.View = CollectibleOverlayView::Add(panel);
  return dialog;
}

}
