#pragma once
#include <map>

#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"
#include "wire/puzzle/PuzzleType.h"

namespace Mirel::Ads {

// How many daily puzzles of each game the player has completed. The first ones have no banner.
struct GameplayBannerDomain {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Ads.GameplayBannerDomain";

  Guid Id;
  std::map<Wire::PuzzleType, int> GameModesToShowBanner;
};
BOOST_DESCRIBE_STRUCT(GameplayBannerDomain, (), (Id, GameModesToShowBanner))

}
