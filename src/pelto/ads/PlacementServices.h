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

// A named spot where ads appear, and its rules.
struct Placement {
  std::string Name;
  bool Enabled = false;
  std::function<bool()> ShouldShow = [] { return true; };  // false while the next ad has to wait
  // A full-screen ad has ended, or a banner has been refreshed.
  std::function<void(AdResult)> OnMediationShowCallback = [](AdResult) {};
};

// What all placements share.
struct AdManagers {
  std::shared_ptr<FullScreenManager> Interstitial, Rewarded;
  std::shared_ptr<BannerManager> Banner;
  std::shared_ptr<AdAnalyticsService> Analytics;
  std::function<void(const AdInfo&)> OnAdShown;  // for each ad that was really on screen
};

// Shows the ads of one placement. It is made for one use, and stays until its ad has ended.
class BasePlacementService : public Object {
public:
  BasePlacementService(Placement, AdManagers);

  bool Enabled() const { return placement_.Enabled; }

protected:
  bool MayShow() const { return Enabled() && placement_.ShouldShow(); }
  void Track(PlacementEvent, AdType) const;
  // Tells the placement of the end, then the callback. False, and neither, if no ad is ready.
  bool ShowFullScreen(AdType, std::function<void(AdResult)> onClosed, std::optional<double> substitutionGain = {});

  Placement placement_;
  AdManagers managers_;
};

class BannerService : public BasePlacementService {
public:
  using BasePlacementService::BasePlacementService;

  bool Show();  // false if no banner is up
  void Hide();  // whichever placement has shown it
};

class InterstitialService : public BasePlacementService {
public:
  using BasePlacementService::BasePlacementService;

  // False, and no callback, if no ad starts. Otherwise the callback runs at its end, also when it fails.
  bool TryShow(std::function<void()> onEnd);
};

// When an interstitial is shown in place of a rewarded ad. It always grants the reward.
struct RewardedSwitch {
  bool ShowAlternativeIfCpmIsLow = false;
  bool ShowAlternativeIfNotReady = false;
};

class SwitchRewardedService : public BasePlacementService {
public:
  SwitchRewardedService(Placement, AdManagers, RewardedSwitch);

  bool CanShowOffer();  // an offer that can be made is reported as made
  void SkipOffer();     // the player has declined it
  // False, and no callback, if no ad starts. The callback is told false only if the player closed the ad early.
  virtual bool Show(std::function<void(bool earned)> onEnd);

private:
  bool Switching() const { return switch_.ShowAlternativeIfCpmIsLow || switch_.ShowAlternativeIfNotReady; }
  std::optional<double> SubstitutionGain() const;  // none if the rewarded ad is to be shown

  RewardedSwitch switch_;
};

}
