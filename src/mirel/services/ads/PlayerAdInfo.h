#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"
#include "platform/time/DateTime.h"

namespace Mirel::Ads {

// What the ads of one kind that the player sees are worth to those who pay for them, in dollars for a thousand.
struct PlayerAdInfo {
  static constexpr std::string_view StoreName = "Tav.Pelto.Plugins.Ads.Domain.Ad.PlayerAdInfo";

  Guid Id;  // one for each kind
  DateTime ReferenceDate;
  double LastImpressionCpm = -1;
  double RelevantCpmOfTheDay = -1;
  int AdsWatchedOnDay = 0;
};
BOOST_DESCRIBE_STRUCT(PlayerAdInfo, (), (Id, ReferenceDate, LastImpressionCpm, RelevantCpmOfTheDay, AdsWatchedOnDay))

}
