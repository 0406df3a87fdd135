/*
 * Translates the server's ad settings into the ad configuration and into placement services for
 * banners, interstitials and rewarded ads. Initialize starts the ads with one configuration, and
 * the getters build placements from the settings of the moment. The placements' callbacks lead
 * back here, where CountAd updates the stored record playerAds_, which the free coins claims
 * share. These callbacks hold `this`, so the AdService must outlive the services it returns.
 */
#include "mirel/services/ads/AdService.h"

#include "mirel/services/ads/FreeCoinsService.h"
#include "mirel/services/ads/GlobalPlayerAds.h"
#include "mirel/services/analytics/ConversionSchemaService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/consent/ConsentManagerPlatformService.h"
#include "mirel/services/values/CoinsSinkConfig.h"
#include "mirel/services/values/PlayerFacts.h"
#include "pelto/ads/AdServiceConfig.h"
#include "pelto/database/SaveLater.h"
#include "platform/device/AdMediation.h"
#include "platform/time/WallClock.h"

namespace Mirel::Ads {

namespace {

AdTypeConfig BannerConfigOf(const Wire::AdsConfigBannerModel& banner) {
  // The shop and puzzle complete banners needn't be asked here: BannerEnabled lets them through
  // only with BannerPuzzle on, which already makes this true.
  bool anyPlacement = banner.BannerPuzzle.Enabled || banner.BannerBadge.Enabled || banner.BannerSocial.Enabled;
  return {.Enabled = banner.Enabled && anyPlacement,
          .Server = banner.AdUnit.Server,
          .DefaultAdUnitConfig = {.Id = banner.AdUnit.Value}};
}

AdTypeConfig FullScreenConfigOf(const Wire::BaseAdsConfigModel& ads, bool enabled) {
  AdTypeConfig config{
      .Enabled = enabled, .Server = ads.AdUnit.Server, .DefaultAdUnitConfig = {ads.AdUnit.Value, ads.AdUnit.Timeout}};
  // Without bid floors the default ad unit is the whole setup. With them, the fallback unit and
  // the floors are added, in the server's order.
  if (!ads.BidFloorEnabled) return config;

  config.CascataType = CascataType::V2;
  config.FallbackAdUnitConfig = {ads.FallbackAdUnit.Value, ads.FallbackAdUnit.Timeout};
  for (auto& unit : ads.BidFloorAdUnits) config.BidFloors.push_back({unit.Value, unit.Timeout, unit.Floor});
  return config;
}

// Interstitials are also needed where they stand in for rewarded ads.
bool AnyInterstitialEnabled(const Wire::AdsConfigModel& ads) {
  return (ads.Interstitial.Enabled && ads.Interstitial.InterPostPuzzle.Enabled) ||
         ads.ReplaceRwdInter.EnabledHigherCpm || ads.ReplaceRwdInter.EnabledNoFill;
}

bool AnyRewardedEnabled(const Wire::AdsConfigRewardedModel& ads) {
  return ads.Enabled && (ads.RewardedFreeCoinsPlacement.Enabled || ads.RewardedDefaultPlacement.Enabled ||
                         ads.RewardedPowerUpPlacement.Enabled);
}

// The setting of the puzzle's banner holds for all banners.
bool BannerEnabled(const Wire::AdsConfigBannerModel& banner, MirelBannerType type) {
  // The index is the value of `type` less 1: 1 picks BannerPuzzle, 2 BannerSocial and 5
  // BannerPuzzleComplete. The order here has to match the enum, and a value outside 1 to 5 would
  // read outside the array.
  const Wire::AdsConfigBannerPlacementModel* byType[] = {&banner.BannerPuzzle, &banner.BannerSocial,
                                                         &banner.BannerBadge, &banner.BannerShop,
                                                         &banner.BannerPuzzleComplete};
  return banner.Enabled && banner.BannerPuzzle.Enabled && byType[int(type) - 1]->Enabled;
}

}

AdService::AdService(const ServiceUtils& utils) : BaseAdService(utils) {
  managers_.OnAdShown = [this](const AdInfo& ad) {
    // A negative revenue isn't passed on, but zero is.
    if (ad.Revenue >= 0) GetService<Analytics::ConversionSchemaService>().OnAdRevenueReceived(ad.Revenue);
  };
}

// GetConfig runs before the task is detached, so the server's config, the player and the consent
// must be known by now.
void AdService::Initialize() { PrepareAndStart(GetConfig()).Detach(); }

void AdService::ChangeSoundSettings(bool audioOn) { AdMediation::Current().Muted = !audioOn; }

const Wire::AdsConfigModel& AdService::AdsConfig() const { return GetService<Config::ConfigService>().Config().Ads; }

AdServiceConfig AdService::GetConfig() const {
  auto& ads = AdsConfig();
  return {.PlayerId = GetService<PlayerFacts>().Player().Id,
          .HasUserConsent = GetService<Consent::ConsentManagerPlatformService>().HasUserConsent(),
          .InterstitialConfig = FullScreenConfigOf(ads.Interstitial, AnyInterstitialEnabled(ads)),
          .RewardedConfig = FullScreenConfigOf(ads.Rewarded, AnyRewardedEnabled(ads.Rewarded)),
          .BannerConfig = BannerConfigOf(ads.Banner)};
}

std::shared_ptr<BannerService> AdService::GetBannerService(MirelBannerType type) {
  Placement placement{.Name = PlacementName(type),
                      .Enabled = BannerEnabled(AdsConfig().Banner, type),
                      .OnMediationShowCallback = [this](AdResult) { CountAd(AdType::Banner); }};
  return std::make_shared<BannerService>(std::move(placement), managers_);
}

int AdService::MinDailyPuzzlePlayed() const { return AdsConfig().Banner.BannerPuzzle.PuzzleCompleted; }

std::shared_ptr<InterstitialService> AdService::GetPostPuzzlePlacementService(AdGameType game) {
  auto& ads = AdsConfig().Interstitial;
  Placement placement{.Name = PlacementName(game), .Enabled = ads.Enabled && ads.InterPostPuzzle.Enabled};
  // The cooldown is copied into the callback, but the time of the last ad is read from the
  // AdService, so the services of different games share it. With a cooldown of 5 minutes, an ad
  // shown at 12:00 after one game holds back those of the others until 12:05.
  placement.ShouldShow = [this, cooldown = ads.InterPostPuzzle.Cooldown] {
    return WallClock::UtcNow() - postPuzzleInterstitialTimeStamp_ >= cooldown;
  };
  placement.OnMediationShowCallback = [this](AdResult result) {
    // An ad that failed to show neither counts nor starts the cooldown.
    if (result.FailedToShow) return;
    CountAd(AdType::Inter);
    postPuzzleInterstitialTimeStamp_ = WallClock::UtcNow();
  };
  return std::make_shared<InterstitialService>(std::move(placement), managers_);
}

RewardedService AdService::GetDefaultPlacementService(DefaultRwdType type) {
  return CreateRewarded(PlacementName(type), AdsConfig().Rewarded.RewardedDefaultPlacement.Enabled);
}

RewardedService AdService::GetPowerUpPlacementService(Coins::CoinsSinkType sink) {
  if (auto service = GetAlternativeRewardedService(sink)) return service;
  throw std::out_of_range(fmt::format("No ad pays for the sink {}.", int(sink)));
}

RewardedService AdService::GetAlternativeRewardedService(Coins::CoinsSinkType sink) {
  auto name = Coins::ConfigOf(sink).AdPlacement;
  // Null stands for a sink without an ad name. If the server has merely switched the placement
  // off, there is still a service, with Enabled false, and GetPowerUpPlacementService doesn't
  // throw.
  if (name.empty()) return nullptr;
  return CreateRewarded(std::string(name), AdsConfig().Rewarded.RewardedPowerUpPlacement.Enabled);
}

RewardedService AdService::GetPiggyBankPlacementService() {
  return CreateRewarded("clm_pgg_bnk", AdsConfig().Rewarded.RewardedClaimPiggyBankPlacement.Enabled);
}

RewardedService AdService::GetRecoverChamaPlacementService() {
  return CreateRewarded("flm_rcv", AdsConfig().Rewarded.RewardedRecoverChamaPlacement.Enabled);
}

std::shared_ptr<SwitchRewardedShopFreeCoinsService> AdService::GetRewardedShopFreeCoinsService() {
  auto& rules = AdsConfig().Rewarded.RewardedFreeCoinsPlacement;
  // Claims copies the rules, so this service keeps them as they are now. PlayerAds() loads the
  // record before the save callback can need it.
  SwitchRewardedShopFreeCoinsService::Claims claims{rules, PlayerAds(),
                                                    [this] { SaveLater(Utils.Database, playerAds_); }};
  return std::make_shared<SwitchRewardedShopFreeCoinsService>(RewardedPlacement("free_coin", rules.Enabled), managers_,
                                                              GetSwitch(), std::move(claims));
}

RewardedSwitch AdService::GetSwitch() const {
  auto& replace = AdsConfig().ReplaceRwdInter;
  return {.ShowAlternativeIfCpmIsLow = replace.EnabledHigherCpm, .ShowAlternativeIfNotReady = replace.EnabledNoFill};
}

// Callers pass the switch of their own placement, and the one for rewarded ads as a whole is added
// here.
Placement AdService::RewardedPlacement(std::string name, bool enabled) {
  return {.Name = std::move(name),
          .Enabled = enabled && AdsConfig().Rewarded.Enabled,
          .OnMediationShowCallback = [this](AdResult) { CountAd(AdType::Rwd); }};
}

RewardedService AdService::CreateRewarded(std::string name, bool enabled) {
  return std::make_shared<SwitchRewardedService>(RewardedPlacement(std::move(name), enabled), managers_, GetSwitch());
}

const std::shared_ptr<GlobalPlayerAds>& AdService::PlayerAds() {
  // Loaded at first use and then kept, so that ad counts and coin claims change one object and
  // don't save over each other.
  if (!playerAds_) playerAds_ = FirstOrNewLater<GlobalPlayerAds>(Utils.Database);
  return playerAds_;
}

// The player gets the ad's reward even if the count can't be stored.
void AdService::CountAd(AdType type) try {
  // If loading throws a StoreError, playerAds_ stays null and the next ad tries again. Other
  // exceptions pass through.
  PlayerAds()->AdShown(type);
  SaveLater(Utils.Database, playerAds_);
} catch (const StoreError& error) { Log::Error("The ad is not counted: {}", error.what()); }

}
