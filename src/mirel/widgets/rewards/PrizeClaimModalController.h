#pragma once
#include "mirel/widgets/rewards/RewardModal.h"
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
  std::function<void(const Wire::XpComputeResultModel&)> OnClaimed;
};

// Hands over a prize, which an ad can double before.
class PrizeClaimModalController : public RewardModal {
public:
  void Init(PrizeClaimModalContext);
  void Describe(const Wire::PrizeModel&, bool showDouble);

private:
  bool DoublingLevelsUp() const;
  void OnAdWatched() override;
  Task<> Collect() override;
  void UpdateHeaders();

  PrizeClaimModalContext context_;
  bool doubled_ = false;
};

extern const Template<PrizeClaimModalController> PrizeClaimTemplate;

LegacyModalSceneData PrizeClaim(PrizeClaimModalContext);

}
