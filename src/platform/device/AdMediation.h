#pragma once
#include <map>
#include <set>
#include <string>

#include "platform/object/Signal.h"
#include "platform/task/Task.h"

namespace Platform {

enum class AdFormat { Interstitial = 1, Rewarded, Banner };

// `Unit` is the ad's place in the game. Empty texts and negative numbers are unknown.
struct AdEvent {
  enum class Kind { Loaded, LoadFailed, Displayed, DisplayFailed, Clicked, RevenuePaid, RewardReceived, Hidden };

  Kind What{};
  AdFormat Format{};
  std::string Unit;

  std::string NetworkName, CreativeIdentifier, ReviewCreativeIdentifier, Placement, NetworkPlacement;
  std::string FormatName, RevenuePrecision;
  double Revenue = -1;  // dollars for this one impression

  std::string WaterfallName, WaterfallTestName;
  std::int64_t LatencyMillis = -1;

  int ErrorCode = -1;
  std::string ErrorMessage, AdLoadFailureInfo;
};

// Stands in for an ad network. Nothing leaves the machine: the game itself draws what is shown.
//
//   stand-in    fail                      refuse
//   ad-start    starts all the same       starts all the same
//   ad-load     network error             no fill                 (ads that were loaded before are withheld, too)
//   ad-show     can't be displayed        closed before the reward
class AdMediation : public Object {
public:
  static constexpr float BannerHeight = 70;  // canvas units
  static constexpr double BannerRefreshSeconds = 30;

  static AdMediation& Current();

  Task<> Initialize();
  bool IsInitialized() const { return initialized_; }

  Task<> Load(AdFormat, std::string unit);  // a banner reloads by itself while it is shown
  bool IsReady(AdFormat, const std::string& unit) const;
  Task<> Show(AdFormat, std::string unit, std::string placement, std::string customData);

  void ShowBanner(std::string unit, std::string placement);
  void HideBanner();
  void DestroyBanner(const std::string& unit);

  Signal<const AdEvent&> Events;

  // Returns whether the player watched the ad to the end. While this is empty, every ad counts as watched.
  std::function<Task<bool>(AdFormat)> Present;
  Signal<bool> BannerChanged;  // true when there is a new banner to show, false when the banner is gone

  std::string UserId;
  std::map<int, std::vector<int>> Segments;
  std::map<std::string, double> RevenueOfUnit;  // dollars for each ad of a unit, if not the usual revenue
  std::string LastCustomData;
  bool HasUserConsent = false;
  bool Muted = false;

private:
  AdEvent Describe(AdEvent::Kind, AdFormat, const std::string& unit, const std::string& placement = {}) const;
  Task<> RefreshBanner(std::string unit, std::string placement);

  std::set<std::pair<AdFormat, std::string>> loaded_;
  std::optional<Task<>> shownBanner_;
  bool initialized_ = false;
};

}
