#pragma once
#include "pelto/ads/Cascata.h"
#include "pelto/ads/PlayerWaterfall.h"
#include "platform/object/Signal.h"

namespace Pelto {

class Database;
// Keeps ads of one type ready, and stores what they earn. It has no ads until Setup is called.
class AdvertisementManager : public Object, private IAdvertisementListener {
public:
  AdvertisementManager(AdType type, Database& database) : type_(type), database_(database) {}

  void Setup(const AdTypeConfig&, std::shared_ptr<AdAnalyticsService>);  // starts loading
  void TakeDown();

  // Reports and stores the player's tier if it has changed. Returns nothing if tiers aren't tracked.
  std::optional<WaterfallMaxSegment> UpdateLastBootSegment();

  bool IsReady() const { return cascata_ && cascata_->IsReady(); }
  const Advertisement* GetAdWithHighestCpm() const { return cascata_ ? cascata_->GetAdWithHighestCpm() : nullptr; }

  std::optional<AdInfo> LatestAdShownInfo;  // the state in which the ad was shown
  Signal<bool> RequestCompleted;            // true if the default ad was loaded, false if that failed

protected:
  Advertisement* PickAdToShow();  // null if none is ready

  std::shared_ptr<AdAnalyticsService> analytics_;
  std::shared_ptr<Cascata> cascata_;

private:
  void OnAdLoaded(Advertisement&) override;
  void OnAdFailedToLoad(Advertisement&) override;
  void OnAdOpened(Advertisement&) override;
  void OnAdClicked(Advertisement&) override;
  void OnAdRevenuePaid(Advertisement&) override;
  void OnAdClosed(Advertisement&, AdResult) override;

  void ReadRecords();
  void SaveTier();
  Task<> RetryDefault();

  const AdType type_;
  Database& database_;
  AdTypeConfig config_;
  std::shared_ptr<PlayerAdInfo> playerAdInfo_;
  std::shared_ptr<PlayerWaterfall> playerWaterfall_;
  int failuresInARow_ = 0;
};

class FullScreenManager : public AdvertisementManager {
public:
  using AdvertisementManager::AdvertisementManager;

  // Returns false if no ad is ready. `substitutionGain` is how much more than the replaced rewarded ad this one pays.
  bool Show(const std::string& placement, FullScreenAd::Callback, std::optional<double> substitutionGain = {});
};

class BannerManager : public AdvertisementManager {
public:
  explicit BannerManager(Database& database) : AdvertisementManager(AdType::Banner, database) {}

  bool Show(const std::string& placement, std::function<void()> onRefresh);
  void Hide() { WithBanner(&Banner::Hide); }
  void Pause() { WithBanner(&Banner::Pause); }
  void Resume() { WithBanner(&Banner::Resume); }
  void Destroy() { WithBanner(&Banner::Destroy); }

private:
  void WithBanner(void (Banner::*operation)());
};

}
