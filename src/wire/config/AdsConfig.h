/*
 * Describes the settings of banners, interstitials and rewarded ads as plain records without
 * methods. BaseAdsConfigModel carries what the three formats share, and each format derives from
 * it and adds its own placements. AdsConfigModel gathers the formats into one value, next to the
 * rule for replacing a rewarded ad. The macro after each struct names the struct's members again,
 * so the two have to change together.
 */
#pragma once
#include "platform/time/TimeSpan.h"
#include "wire/Record.h"

namespace Wire {

struct AdsConfigAdUnitModel {
  std::string Value;  // the unit's id at the mediation server
  std::string Server;
  TimeSpan Timeout;
};
RECORD(AdsConfigAdUnitModel, Value, Server, Timeout)

struct AdsConfigBidFloorUnitModel {
  std::string Value;
  TimeSpan Timeout;
  // Kept for each unit, so one list can hold units with different floors, such as 5.0, 2.0 and
  // 0.5.
  double Floor = 0;  // the lowest bid for an ad
};
RECORD(AdsConfigBidFloorUnitModel, Value, Timeout, Floor)

struct BaseAdsConfigModel {
  bool Enabled = false;
  AdsConfigAdUnitModel AdUnit;
  bool BidFloorEnabled = false;  // if true, the units below replace AdUnit
  // The record doesn't tie this list to BidFloorEnabled: it can be empty while the flag is true.
  std::vector<AdsConfigBidFloorUnitModel> BidFloorAdUnits;
  // Has the type of AdUnit, so it names a server but carries no floor.
  AdsConfigAdUnitModel FallbackAdUnit;
};
RECORD(BaseAdsConfigModel, Enabled, AdUnit, BidFloorEnabled, BidFloorAdUnits, FallbackAdUnit)

struct AdsConfigBannerPlacementModel {
  bool Enabled = false;
};
RECORD(AdsConfigBannerPlacementModel, Enabled)

struct AdsConfigBannerPuzzlePlacementModel : AdsConfigBannerPlacementModel {
  int PuzzleCompleted = 0;  // the number of daily puzzles that must be completed before the first banner
};
// Enabled isn't listed here, because it comes from the base type named as the first argument.
RECORD_FROM(AdsConfigBannerPlacementModel, AdsConfigBannerPuzzlePlacementModel, PuzzleCompleted)

struct AdsConfigBannerModel : BaseAdsConfigModel {
  // Each placement has its own Enabled, apart from the one that the whole format inherits from
  // BaseAdsConfigModel.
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
  bool ShowOnReturnToHome = false;  // also shows an ad when the player leaves an unfinished puzzle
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
  // Declares Enabled itself instead of deriving from AdsConfigRwdPlacementModel, so code that
  // takes that type can't be given this one.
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

// The cases in which an interstitial replaces a rewarded ad: if it pays more, or if there is no rewarded ad.
struct ReplaceRwdInterConfigModel {
  // The two cases have separate flags, so either can be on without the other. Both start as false,
  // which means no replacement.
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
