#pragma once
#include "mirel/widgets/rewards/RewardModal.h"
#include "wire/Prizes.h"

namespace Mirel {
class HeaderController;
}

namespace Mirel::Dialogs {

struct PrizeClaimModalContext {
  Wire::PrizeModel Prize;
  Ads::RewardedService RewardedService;  // doubles the prize, or is null
  Ref<HeaderController> Header;          // the header of the screen below, which shows the new coins and XP
  Action Callback;                       // called when the dialog has closed
  std::function<void(const Wire::XpComputeResultModel&)> OnClaimed;
};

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
