#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"
#include "platform/time/DateTime.h"

namespace Mirel::Ads {

// The price class that the player's ads of one kind are in.
struct PlayerWaterfall {
  static constexpr std::string_view StoreName = "Tav.Pelto.Plugins.Ads.Domain.Waterfall.PlayerWaterfall";

  Guid Id;  // one for each kind
  int CpmsObtainedOnADay = 0;
  double RelevantCpmOfTheDay = -1000;
  DateTime LastDateAnalyzed;
  int LastBootTier = 0;
  int CurrentTier = 0;
  std::string KeywordPrefix;
};
BOOST_DESCRIBE_STRUCT(PlayerWaterfall, (),
                      (Id, CpmsObtainedOnADay, RelevantCpmOfTheDay, LastDateAnalyzed, LastBootTier, CurrentTier,
                       KeywordPrefix))

}
