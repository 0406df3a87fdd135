#pragma once
#include "mirel/services/ads/Placements.h"
#include "wire/config/AdsConfig.h"

namespace Mirel::Ads {

struct GlobalPlayerAds;

// The free coins of the coins page: a few claims a day, with a pause between them. While the placement is switched
// off they are claimed without an ad.
class SwitchRewardedShopFreeCoinsService : public SwitchRewardedService {
public:
  struct Claims {
    Wire::AdsConfigRwdFreeCoinsPlacementModel Rules;
    std::shared_ptr<GlobalPlayerAds> Record;
    std::function<void()> SaveRecord;
  };
  SwitchRewardedShopFreeCoinsService(Placement, AdManagers, RewardedSwitch, Claims);

  int CoinsAmount() const { return claims_.Rules.Coins; }
  bool CanOfferCoins() const { return !ClaimLimitReached() && RemainingCooldown() == TimeSpan::Zero; }
  bool ClaimLimitReached() const;
  TimeSpan RemainingCooldown() const;  // zero also when there is no claim left today

  // Where no ad starts or can be shown, the coins are granted all the same, so that counts as a claim too.
  bool Show(std::function<void(bool earned)> onEnd) override;
  void ShowWithoutAd() { CountClaim(); }

private:
  void CountClaim();

  Claims claims_;
};

}
