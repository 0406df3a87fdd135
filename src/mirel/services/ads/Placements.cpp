/*
 * Turns games, banners and rewards into the short names of their ad placements. Names for games
 * come from the table of game facts, the others from the maps below. In all three overloads a
 * value without a name ends in std::out_of_range, so a new kind needs its entry first.
 */
#include "mirel/services/ads/Placements.h"

#include "mirel/services/values/GameFacts.h"

namespace Mirel::Ads {

AdGameType AdGameTypeOf(Wire::PuzzleType type) { return FactsOf(type).AdGameType; }

std::string PlacementName(AdGameType type) {
  // The search goes by AdGameType, not by puzzle type, and takes the first game that matches.
  auto games = AllGameFacts();
  auto game = std::ranges::find(games, type, &GameFacts::AdGameType);
  if (game == games.end()) throw std::out_of_range(fmt::format("There is no game {}.", int(type)));
  return std::string(game->AdPlacement);
}

std::string PlacementName(MirelBannerType type) {
  using enum MirelBannerType;
  // Built on the first call and kept; `at` throws for a banner that has no row here.
  static const std::map<MirelBannerType, const char*> names{
      {Puzzle, "pzl"}, {Social, "scl"}, {Badges, "bdg"}, {Shop, "shp"}, {PuzzleComplete, "cpl"}};
  return names.at(type);
}

std::string PlacementName(DefaultRwdType type) {
  using enum DefaultRwdType;
  // A new reward needs a row here as well as its enumerator.
  static const std::map<DefaultRwdType, const char*> names{
      {CalendarUnlock, "unlk_day"},
      {CoinDaily, "dbl_coin_dly"},
      {CoinStar, "dbl_coin_all"},
      {CoinCrown, "dbl_coin_crw"},
      {CoinFixedMission, "dbl_coin_ach"},
      {CoinLevelUp, "dbl_coin_lvl"},
      {ExpPuzzle, "dbl_xp"},
      {ExpFixedMission, "dbl_xp_ach"},
      {ExpPiggyBank, "dbl_xp_pb"},
      {CoinExpMission, "dbl_coinxp_ach"},
      {CoinExpMissionClaimAll, "dbl_coinxp_ach_all"},
  };
  return names.at(type);
}

}
