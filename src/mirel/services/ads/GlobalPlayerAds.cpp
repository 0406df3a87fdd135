/*
 * Keeps the ad counters and today's number of free coin claims up to date in the player's record;
 * nothing here saves it.
 */
#include "mirel/services/ads/GlobalPlayerAds.h"

#include "platform/time/WallClock.h"

namespace Mirel::Ads {

void GlobalPlayerAds::AdShown(AdType type) {
  ++AdsAnywereCount;
  if (type == AdType::Inter) ++InterAnywereCount;
  if (type == AdType::Rwd) ++RwdAnywhereCount;
}

int GlobalPlayerAds::GetFreeCoinsDailyCount() const {
  return LastFreeCoinsTimeStamp.Date() == WallClock::Today() ? FreeCoinsDailyCount : 0;
}

void GlobalPlayerAds::RefreshFreeCoinsTimeStamp() {
  // This needs the old time stamp, so it comes before the next line: after three claims yesterday,
  // today's first gives 0 + 1 = 1, not 4.
  FreeCoinsDailyCount = GetFreeCoinsDailyCount() + 1;
  LastFreeCoinsTimeStamp = WallClock::Now();
}

}
