#pragma once
#include <functional>
#include <optional>

#include "pelto/ads/AdInfo.h"
#include "platform/object/Object.h"

namespace Pelto {

class AdAnalyticsService;
class BannerManager;
class FullScreenManager;
enum class PlacementEvent;

struct Placement {
  std::string Name;
  bool Enabled = false;
  // Returns false while the player has to wait for the next ad.
  std::function<bool()> ShouldShow = [] { return true; };
  // Called when a full-screen ad has ended or a banner was refreshed.
  std::function<void(AdResult)> OnMediationShowCallback = [](AdResult) {};
};

struct AdManagers {
  std::shared_ptr<FullScreenManager> Interstitial, Rewarded;
  std::shared_ptr<BannerManager> Banner;
  std::shared_ptr<AdAnalyticsService> Analytics;
  std::function<void(const AdInfo&)> OnAdShown;  // called for each ad that was really on screen
};

// Each object is used once, and lives until its ad has ended.
class BasePlacementService : public Object {
public:
  BasePlacementService(Placement, AdManagers);

  bool Enabled() const { return placement_.Enabled; }

protected:
  bool MayShow() const { return Enabled() && placement_.ShouldShow(); }
  void Track(PlacementEvent, AdType) const;
  // When the ad has ended, the placement is told first, then `onClosed` is called. Returns false if no ad is ready.
  bool ShowFullScreen(AdType, std::function<void(AdResult)> onClosed, std::optional<double> substitutionGain = {});

  Placement placement_;
  AdManagers managers_;
};

class BannerService : public BasePlacementService {
public:
  using BasePlacementService::BasePlacementService;

  bool Show();  // returns false if no banner is shown
  void Hide();  // hides the banner, whichever placement has shown it
};

class InterstitialService : public BasePlacementService {
public:
  using BasePlacementService::BasePlacementService;

  // Returns false, and never calls the callback, if no ad starts.
  bool TryShow(std::function<void()> onEnd);
};

// Decides when an interstitial is shown instead of a rewarded ad. It always grants the reward.
struct RewardedSwitch {
  bool ShowAlternativeIfCpmIsLow = false;
  bool ShowAlternativeIfNotReady = false;
};

class SwitchRewardedService : public BasePlacementService {
public:
  SwitchRewardedService(Placement, AdManagers, RewardedSwitch);

  bool CanShowOffer();  // if this returns true, the offer is reported as made
  void SkipOffer();     // the player has declined it
  // Returns false if no ad starts. `earned` is false only if the player closed the ad early.
  virtual bool Show(std::function<void(bool earned)> onEnd);

private:
  bool Switching() const { return switch_.ShowAlternativeIfCpmIsLow || switch_.ShowAlternativeIfNotReady; }
  std::optional<double> SubstitutionGain() const;  // empty if the rewarded ad is to be shown

  RewardedSwitch switch_;
};

}
