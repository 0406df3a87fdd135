#pragma once
#include "mirel/services/ads/Placements.h"
#include "mirel/services/values/CoinsSinkType.h"
#include "pelto/ads/BaseAdService.h"
#include "pelto/boot/IBootable.h"
#include "platform/time/DateTime.h"

namespace Wire {
struct AdsConfigModel;
}

namespace Mirel::Ads {

struct GlobalPlayerAds;
class SwitchRewardedShopFreeCoinsService;

// Each call returns a new placement service with the server's current rules.
class AdService : public BaseAdService, public IBootable {
public:
  explicit AdService(const ServiceUtils&);

  void Initialize();  // doesn't wait for the ads
  void ChangeSoundSettings(bool audioOn);

  std::shared_ptr<BannerService> GetBannerService(MirelBannerType);
  // A game has no banner before the player has completed this many of its daily puzzles.
  int MinDailyPuzzlePlayed() const;
  std::shared_ptr<InterstitialService> GetPostPuzzlePlacementService(AdGameType);

  RewardedService GetDefaultPlacementService(DefaultRwdType);
  RewardedService GetPowerUpPlacementService(Coins::CoinsSinkType);     // throws if no ad pays for the sink
  RewardedService GetAlternativeRewardedService(Coins::CoinsSinkType);  // null if no ad pays for the sink
  RewardedService GetPiggyBankPlacementService();
  RewardedService GetRecoverChamaPlacementService();
  std::shared_ptr<SwitchRewardedShopFreeCoinsService> GetRewardedShopFreeCoinsService();

private:
  const Wire::AdsConfigModel& AdsConfig() const;
  AdServiceConfig GetConfig() const;
  RewardedSwitch GetSwitch() const;
  Placement RewardedPlacement(std::string name, bool enabled);
  RewardedService CreateRewarded(std::string name, bool enabled);

  const std::shared_ptr<GlobalPlayerAds>& PlayerAds();
  void CountAd(AdType);

  std::shared_ptr<GlobalPlayerAds> playerAds_;
  // In UTC; it isn't stored, so the first interstitial after a start never has to wait.
  DateTime postPuzzleInterstitialTimeStamp_;
};

}
