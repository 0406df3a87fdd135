#pragma once
#include "mirel/services/ads/Placements.h"
#include "wire/config/AdsConfig.h"

namespace Mirel::Ads {

struct GlobalPlayerAds;

// If the server has switched the ad off, the player gets the free coins without one.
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
  TimeSpan RemainingCooldown() const;  // also zero if no claim is left today

  // If no ad can be shown, the player gets the coins all the same, and the claim counts.
  bool Show(std::function<void(bool earned)> onEnd) override;
  void ShowWithoutAd() { CountClaim(); }

private:
  void CountClaim();

  Claims claims_;
};

}
