/*
 * Declares the kinds of ad places and the functions that name them; a puzzle type first goes
 * through AdGameTypeOf to get a name.
 */
#pragma once
#include <memory>
#include <string>

#include "mirel/services/Mirel.h"
#include "mirel/services/values/AdGameType.h"
#include "pelto/ads/PlacementServices.h"
#include "wire/puzzle/PuzzleType.h"

namespace Mirel::Ads {

using Pelto::BannerService, Pelto::InterstitialService, Pelto::SwitchRewardedService;
using RewardedService = std::shared_ptr<SwitchRewardedService>;

// Counting starts at 1, so a zero value is none of the banners and has no name.
enum class MirelBannerType { Puzzle = 1, Social, Badges, Shop, PuzzleComplete };

// The numbers run 11 to 16, 18 to 20 and 23 to 24. A member put in the middle would shift those
// after it up to the next explicit number.
enum class DefaultRwdType {
  CalendarUnlock = 11,
  CoinDaily,
  CoinStar,
  CoinCrown,
  CoinFixedMission,
  CoinLevelUp,
  ExpPuzzle = 18,
  ExpFixedMission,
  ExpPiggyBank,
  CoinExpMission = 23,
  CoinExpMissionClaimAll,
};

AdGameType AdGameTypeOf(Wire::PuzzleType);

// The name of a placement at the ad network and in analytics.
std::string PlacementName(MirelBannerType);
std::string PlacementName(AdGameType);
std::string PlacementName(DefaultRwdType);

}
