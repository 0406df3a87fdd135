#pragma once
#include "mirel/services/ads/Placements.h"
#include "mirel/widgets/dialogs/BaseLegacyModal.h"
#include "mirel/widgets/rewards/CollectibleOverlayView.h"
#include "wire/Prizes.h"

namespace Mirel {
class HeaderController;
}

namespace Mirel::Dialogs {

struct PrizeClaimModalContext {
  Wire::PrizeModel Prize;
  Ads::RewardedService RewardedService;  // doubles the prize; may be null
  Ref<HeaderController> Header;          // of the screen below; counts the prize in
  Action Callback;                       // runs when the dialog is gone
};

// Hands over a prize, which an ad can double before. It closes only by collecting.
class PrizeClaimModalController : public BaseLegacyModal {
public:
  void Init(PrizeClaimModalContext);
  void Describe(const Wire::PrizeModel&, bool showDouble);
  void DidShow() override { View->PlayIntro(); }

  Ref<CollectibleOverlayView> View;

private:
  bool DoublingLevelsUp() const;
  void OnDoublePrize();
  void DoublePrizes();
  Task<> CollectPrize();
  void UpdateHeaders();

  PrizeClaimModalContext context_;
  bool doubled_ = false;
  bool isCollecting_ = false;
};

extern const Template<PrizeClaimModalController> PrizeClaimTemplate;

LegacyModalSceneData PrizeClaim(PrizeClaimModalContext);

}
