/*
 * Keeps the CPM of the player's ads, from which CascataV2 chooses its first bid floor.
 */
#include "pelto/ads/PlayerAdInfo.h"

namespace Pelto {

Guid PlayerAdInfo::GetGuid(AdType type) {
  return Guid::FromName(*Guid::Parse("44E81B81-99F2-4CB7-9DAB-FA9CDA9F1459"), std::to_string(int(type)));
}

void PlayerAdInfo::UpdateCpm(double revenue) {
  if (revenue < 0) return;
  ++AdsWatchedOnDay;
  // An ad that earned 0.004 gives a CPM of 4.
  LastImpressionCpm = revenue * 1000;
  if (AdsWatchedOnDay <= 2) RelevantCpmOfTheDay = LastImpressionCpm;
}

double PlayerAdInfo::GetCpm() {
  auto today = WallClock::UtcNow().Date();
  if (ReferenceDate.ToUtc() == today) return LastImpressionCpm;

  // Only this call begins a new day; UpdateCpm counts on without looking at the date.
  AdsWatchedOnDay = 0;
  ReferenceDate = today;
  return RelevantCpmOfTheDay;
}

}
