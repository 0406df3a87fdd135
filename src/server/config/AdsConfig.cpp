/*
 * Builds the ad settings that become part of the configuration. The ad units come from one helper,
 * so they share a timeout of ten seconds, and each fallback is the same as its main unit. The
 * placements with rewards are switched on one by one.
 */
#include "server/config/Config.h"
#include "server/content/Pages.h"

namespace Server {

namespace {

Wire::AdsConfigAdUnitModel Unit(std::string name) {
  return {.Value = std::move(name), .Server = "local", .Timeout = TimeSpan(0, 0, 10)};
}

}

// No ad interrupts the player. Ads appear only where the player may choose them instead of paying coins.
Wire::AdsConfigModel AdsConfig(const Call& call) {
  Wire::AdsConfigModel ads;
  ads.Banner.AdUnit = ads.Banner.FallbackAdUnit = Unit("banner");
  ads.Interstitial.AdUnit = ads.Interstitial.FallbackAdUnit = Unit("interstitial");
  ads.Interstitial.InterPostPuzzle = {.Cooldown = TimeSpan(0, 5, 0), .ShowAfterCompletedPuzzles = 10};

  ads.Rewarded.Enabled = true;
  ads.Rewarded.AdUnit = ads.Rewarded.FallbackAdUnit = Unit("rewarded");
  // `ReceiveFreeCoins` enforces `Coins` and `DailyLimit`, so these values allow at most 5 * 50 =
  // 250 coins a day through this offer.
  ads.Rewarded.RewardedFreeCoinsPlacement = {
      .Enabled = true, .Name = "free_coins", .Coins = 50, .Cooldown = TimeSpan(0, 30, 0), .DailyLimit = 5};
  ads.Rewarded.RewardedPowerUpPlacement.Enabled = true;
  ads.Rewarded.RewardedDefaultPlacement.Enabled = true;
  ads.Rewarded.RewardedClaimPiggyBankPlacement.Enabled = true;
  ads.Rewarded.RewardedRecoverChamaPlacement.Enabled = true;

  ads.ConversionSchemaUrl = call.Pages.Address(call.Language, "conversion.csv");
  return ads;
}

}
