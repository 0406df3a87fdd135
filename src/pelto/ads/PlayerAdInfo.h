#pragma once
#include "pelto/ads/AdInfo.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"
#include "platform/time/WallClock.h"

namespace Pelto {

// What the player's ads of one type earn. A CPM is the price in dollars for a thousand impressions.
struct PlayerAdInfo {
  static constexpr std::string_view StoreName = "Tav.Pelto.Plugins.Ads.Domain.Ad.PlayerAdInfo";
  static Guid GetGuid(AdType);

  bool FirstAdWatched() const { return LastImpressionCpm > 0 || RelevantCpmOfTheDay > 0; }
  void UpdateCpm(double revenue);
  // Returns the latest CPM. The first call of a day returns the relevant CPM of the day before, and begins the new day.
  double GetCpm();

  Guid Id;
  DateTime ReferenceDate = WallClock::UtcNow().Date();
  double LastImpressionCpm = -1;
  double RelevantCpmOfTheDay = -1;  // the CPM of the day's second ad, or of its only ad
  int AdsWatchedOnDay = 0;
};
BOOST_DESCRIBE_STRUCT(PlayerAdInfo, (), (Id, ReferenceDate, LastImpressionCpm, RelevantCpmOfTheDay, AdsWatchedOnDay))

}
