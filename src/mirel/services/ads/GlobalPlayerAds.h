#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ads/AdInfo.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"
#include "platform/time/DateTimeOffset.h"

namespace Mirel::Ads {

struct GlobalPlayerAds {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Ads.GlobalPlayerAds";

  void AdShown(AdType);
  int GetFreeCoinsDailyCount() const;
  void RefreshFreeCoinsTimeStamp();  // called when the player has claimed free coins

  Guid Id;
  int AdsAnywereCount = 0;
  int InterAnywereCount = 0;
  int RwdAnywhereCount = 0;
  DateTimeOffset LastFreeCoinsTimeStamp;
  int FreeCoinsDailyCount = 0;  // the number of claims on the day of the last one
};
BOOST_DESCRIBE_STRUCT(GlobalPlayerAds, (),
                      (Id, AdsAnywereCount, InterAnywereCount, RwdAnywhereCount, LastFreeCoinsTimeStamp,
                       FreeCoinsDailyCount))

}
