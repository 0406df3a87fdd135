#pragma once
#include <map>

#include "pelto/ads/AdServiceConfig.h"
#include "pelto/ads/Advertisement.h"

namespace Pelto {

class AdAnalyticsService;
struct PlayerAdInfo;

// The waterfall of one ad type: it decides which units are requested, owns their ads, and picks the one to show.
// This class requests the default unit alone, again and again.
class Cascata : public Object {
public:
  struct Context {
    AdType Type;
    AdTypeConfig Config;
    std::shared_ptr<PlayerAdInfo> Player;
    std::shared_ptr<AdAnalyticsService> Analytics;
    IAdvertisementListener& Listener;
  };

  static std::shared_ptr<Cascata> Create(Context);  // of the configured version
  explicit Cascata(Context context) : context_(std::move(context)) {}

  virtual void Load() { LoadDefault(); }
  virtual void LoadDefault();
  virtual void OnFloorAnswered(const Advertisement&, bool /*loaded*/) {}
  void Disable();  // disposes of all ads, and loads no more

  bool IsReady() const;
  Advertisement* GetDefaultAdvertisement() const { return default_.get(); }
  Advertisement* GetAdWithHighestCpm() const;  // the one to show; it need not be ready
  std::string GetRetrato() const;              // the state of all its ads, for analytics

protected:
  bool Enabled() const { return context_.Config.Enabled; }
  std::shared_ptr<Advertisement> CreateAdvertisement(const AdUnitConfig&) const;
  void RequestDefault();

  Context context_;
  std::shared_ptr<Advertisement> default_;
  std::map<int, std::shared_ptr<Advertisement>> floorAds_;  // by the position of their floor, the lowest first
};

// After the player's first ad the default ad comes from the fallback unit, and a ladder of bid floors runs beside it:
// from the lowest floor above the player's CPM downwards, until one is filled.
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
