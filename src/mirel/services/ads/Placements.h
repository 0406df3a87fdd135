#pragma once
#include <memory>
#include <string>

#include "mirel/services/Mirel.h"
#include "pelto/ads/PlacementServices.h"
#include "wire/puzzle/PuzzleType.h"

// The spots of the game where ads appear.
namespace Mirel::Ads {

using Pelto::BannerService, Pelto::InterstitialService, Pelto::SwitchRewardedService;
using RewardedService = std::shared_ptr<SwitchRewardedService>;

enum class MirelBannerType { Puzzle = 1, Social, Badges, Shop, PuzzleComplete };

// The game after which an interstitial is shown.
enum class AdGameType {
  Rungle = 1,
  CrosswordMini,
  CrosswordTrad,
  Password,
  Hashtag,
  Tangle,
  Sudoku,
  Permuto,
  Search,
  Connected,
  SecretWord,
  Cryptogram,
  Consensus,
  WordChain,
};

// What an ad unlocks or doubles.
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

// As the network and analytics know them.
std::string PlacementName(MirelBannerType);
std::string PlacementName(AdGameType);
std::string PlacementName(DefaultRwdType);

}
