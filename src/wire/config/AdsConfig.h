#pragma once
#include "platform/time/TimeSpan.h"
#include "wire/Record.h"

namespace Wire {

struct AdsConfigAdUnitModel {
  std::string Value;  // its id at the mediation server
  std::string Server;
  TimeSpan Timeout;
};
RECORD(AdsConfigAdUnitModel, Value, Server, Timeout)

struct AdsConfigBidFloorUnitModel {
  std::string Value;
  TimeSpan Timeout;
  double Floor = 0;  // the least that is bid for an ad
};
RECORD(AdsConfigBidFloorUnitModel, Value, Timeout, Floor)

// What banners, interstitials and rewarded ads have in common.
struct BaseAdsConfigModel {
  bool Enabled = false;
  AdsConfigAdUnitModel AdUnit;
  bool BidFloorEnabled = false;  // the units below take the place of the one above
  std::vector<AdsConfigBidFloorUnitModel> BidFloorAdUnits;
  AdsConfigAdUnitModel FallbackAdUnit;
};
RECORD(BaseAdsConfigModel, Enabled, AdUnit, BidFloorEnabled, BidFloorAdUnits, FallbackAdUnit)

struct AdsConfigBannerPlacementModel {
  bool Enabled = false;
};
RECORD(AdsConfigBannerPlacementModel, Enabled)

struct AdsConfigBannerPuzzlePlacementModel : AdsConfigBannerPlacementModel {
  int PuzzleCompleted = 0;  // daily puzzles of the game before the first banner
};
RECORD_FROM(AdsConfigBannerPlacementModel, AdsConfigBannerPuzzlePlacementModel, PuzzleCompleted)

struct AdsConfigBannerModel : BaseAdsConfigModel {
  AdsConfigBannerPuzzlePlacementModel BannerPuzzle;
  AdsConfigBannerPlacementModel BannerBadge;
  AdsConfigBannerPlacementModel BannerSocial;
  AdsConfigBannerPlacementModel BannerShop;
  AdsConfigBannerPlacementModel BannerPuzzleComplete;
};
RECORD_FROM(BaseAdsConfigModel, AdsConfigBannerModel, BannerPuzzle, BannerBadge, BannerSocial, BannerShop,
            BannerPuzzleComplete)

struct AdsConfigInterPostPuzzlePlacementModel {
  bool Enabled = false;
  TimeSpan Cooldown;
  int ShowAfterCompletedPuzzles = 0;
  bool ShowOnReturnToHome = false;  // also when the player leaves a puzzle unfinished
};
RECORD(AdsConfigInterPostPuzzlePlacementModel, Enabled, Cooldown, ShowAfterCompletedPuzzles, ShowOnReturnToHome)

struct AdsConfigInterstitialModel : BaseAdsConfigModel {
  AdsConfigInterPostPuzzlePlacementModel InterPostPuzzle;
};
RECORD_FROM(BaseAdsConfigModel, AdsConfigInterstitialModel, InterPostPuzzle)

struct AdsConfigRwdPlacementModel {
  bool Enabled = false;
};
RECORD(AdsConfigRwdPlacementModel, Enabled)

struct AdsConfigRwdFreeCoinsPlacementModel {
  bool Enabled = false;
  std::string Name;
  int Coins = 0;
  TimeSpan Cooldown;
  int DailyLimit = 0;
};
RECORD(AdsConfigRwdFreeCoinsPlacementModel, Enabled, Name, Coins, Cooldown, DailyLimit)

struct AdsConfigRewardedModel : BaseAdsConfigModel {
  AdsConfigRwdFreeCoinsPlacementModel RewardedFreeCoinsPlacement;
  AdsConfigRwdPlacementModel RewardedPowerUpPlacement;
  AdsConfigRwdPlacementModel RewardedDefaultPlacement;
  AdsConfigRwdPlacementModel RewardedClaimPiggyBankPlacement;
  AdsConfigRwdPlacementModel RewardedRecoverChamaPlacement;
};
RECORD_FROM(BaseAdsConfigModel, AdsConfigRewardedModel, RewardedFreeCoinsPlacement, RewardedPowerUpPlacement,
            RewardedDefaultPlacement, RewardedClaimPiggyBankPlacement, RewardedRecoverChamaPlacement)

// When an interstitial may take the place of a rewarded ad: it pays more, or there is no other.
struct ReplaceRwdInterConfigModel {
  bool EnabledHigherCpm = false;
  bool EnabledNoFill = false;
};
RECORD(ReplaceRwdInterConfigModel, EnabledHigherCpm, EnabledNoFill)

struct AdsConfigModel {
  AdsConfigBannerModel Banner;
  AdsConfigInterstitialModel Interstitial;
  AdsConfigRewardedModel Rewarded;
  ReplaceRwdInterConfigModel ReplaceRwdInter;
  std::string ConversionSchemaUrl;
};
RECORD(AdsConfigModel, Banner, Interstitial, Rewarded, ReplaceRwdInter, ConversionSchemaUrl)

}
