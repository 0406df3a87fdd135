#include "mirel/services/ads/Placements.h"

namespace Mirel::Ads {

namespace {

using Wire::PuzzleType;

struct PostPuzzle {
  PuzzleType Puzzle;
  AdGameType Game;
  const char* Name;
};

constexpr PostPuzzle PostPuzzlePlacements[] = {
    {PuzzleType::Rungle, AdGameType::Rungle, "pos_rngl"},
    {PuzzleType::MiniCrossword, AdGameType::CrosswordMini, "pos_crswd_mini"},
    {PuzzleType::RegularCrossword, AdGameType::CrosswordTrad, "pos_crswd_trd"},
    {PuzzleType::Password, AdGameType::Password, "pos_pswd"},
    {PuzzleType::Hashtag, AdGameType::Hashtag, "pos_hst"},
    {PuzzleType::Tangle, AdGameType::Tangle, "pos_tgl"},
    {PuzzleType::Sudoku, AdGameType::Sudoku, "pos_sku"},
    {PuzzleType::Permuto, AdGameType::Permuto, "pos_prm"},
    {PuzzleType::Search, AdGameType::Search, "pos_src"},
    {PuzzleType::Connected, AdGameType::Connected, "pos_ctd"},
    {PuzzleType::SecretWord, AdGameType::SecretWord, "pos_scw"},
    {PuzzleType::Cryptogram, AdGameType::Cryptogram, "pos_cry"},
    {PuzzleType::Consensus, AdGameType::Consensus, "pos_con"},
    {PuzzleType::WordChain, AdGameType::WordChain, "pos_wrc"},
};

template <class Key>
const PostPuzzle& FindPostPuzzle(Key PostPuzzle::* column, Key key) {
  auto found = std::ranges::find(PostPuzzlePlacements, key, column);
  if (found == std::end(PostPuzzlePlacements)) throw std::out_of_range(fmt::format("There is no game {}.", int(key)));
  return *found;
}

}

AdGameType AdGameTypeOf(PuzzleType type) { return FindPostPuzzle(&PostPuzzle::Puzzle, type).Game; }

std::string PlacementName(AdGameType game) { return FindPostPuzzle(&PostPuzzle::Game, game).Name; }

std::string PlacementName(MirelBannerType type) {
  using enum MirelBannerType;
  static const std::map<MirelBannerType, const char*> names{
      {Puzzle, "pzl"}, {Social, "scl"}, {Badges, "bdg"}, {Shop, "shp"}, {PuzzleComplete, "cpl"}};
  return names.at(type);
}

std::string PlacementName(DefaultRwdType type) {
  using enum DefaultRwdType;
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
