#pragma once
#include <map>

#include "pelto/ads/AdServiceConfig.h"
#include "pelto/ads/Advertisement.h"

namespace Pelto {

class AdAnalyticsService;
struct PlayerAdInfo;

// Decides which units are requested, and which ad is shown. This class requests only the default unit.
class Cascata : public Object {
public:
  struct Context {
    AdType Type;
    AdTypeConfig Config;
    std::shared_ptr<PlayerAdInfo> Player;
    std::shared_ptr<AdAnalyticsService> Analytics;
    IAdvertisementListener& Listener;
  };

  static std::shared_ptr<Cascata> Create(Context);  // creates the class for the configured version
  explicit Cascata(Context context) : context_(std::move(context)) {}

  virtual void Load() { LoadDefault(); }
  virtual void LoadDefault();
  virtual void OnFloorAnswered(const Advertisement&, bool /*loaded*/) {}
  void Disable();  // disposes of all ads and loads no more

  bool IsReady() const;
  Advertisement* GetDefaultAdvertisement() const { return default_.get(); }
  Advertisement* GetAdWithHighestCpm() const;  // the ad to show next, which may not be ready yet
  std::string GetRetrato() const;              // the state of all ads, for analytics

protected:
  bool Enabled() const { return context_.Config.Enabled; }
  std::shared_ptr<Advertisement> CreateAdvertisement(const AdUnitConfig&) const;
  void RequestDefault();

  Context context_;
  std::shared_ptr<Advertisement> default_;
  std::map<int, std::shared_ptr<Advertisement>> floorAds_;  // by the index of their floor, lowest floor first
};

// After the player's first ad, bid floors are requested too, from the player's CPM down until one has an ad.
class CascataV2 : public Cascata {
public:
  explicit CascataV2(Context);

  void Load() override;
  void LoadDefault() override;
  void OnFloorAnswered(const Advertisement&, bool loaded) override;

private:
  struct Step {
    int Position;
    Task<> Timer;
  };

  const AdUnitConfig& GetDefaultAdUnitToUse() const;
  void LoadFloor(int position);
  Task<> StepDownAfter(TimeSpan timeout, int position);
  void CancelStep();

  std::vector<AdUnitConfig> floors_;  // ascending
  std::optional<Step> step_;
};

}
