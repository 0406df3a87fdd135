#pragma once

#include "pelto/ads/AdInfo.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"
#include "platform/time/DateTime.h"

namespace Pelto {

struct AdTypeConfig;

struct WaterfallMaxSegment {
  std::string ToAnalyticsString() const;  // "seg:2_value:3"

  int Key = 0;    // the number of the AdType
  int Value = 0;  // the tier
};

// The tier never changes if the configuration doesn't track tiers.
struct PlayerWaterfall {
  static constexpr std::string_view StoreName = "Tav.Pelto.Plugins.Ads.Domain.Waterfall.PlayerWaterfall";
  static PlayerWaterfall For(AdType);

  void Update(double revenue, const AdTypeConfig&);  // called when an ad was loaded
  void UpdateOnNoFill(const AdTypeConfig&);
  int GetCurrentTier(const AdTypeConfig&) const;

  Guid Id;
  int CpmsObtainedOnADay = 0;
  double RelevantCpmOfTheDay = -1000;
  DateTime LastDateAnalyzed;
  int LastBootTier = 0;
  int CurrentTier = 0;  // 1 is the first tier; 0 means that no ad was loaded yet
  std::string KeywordPrefix;
};
BOOST_DESCRIBE_STRUCT(PlayerWaterfall, (),
                      (Id, CpmsObtainedOnADay, RelevantCpmOfTheDay, LastDateAnalyzed, LastBootTier, CurrentTier,
                       KeywordPrefix))

}
