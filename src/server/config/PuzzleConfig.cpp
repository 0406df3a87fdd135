/*
 * Builds the puzzle settings for a call: the shared defaults come first, and then each game that
 * has a `Configure` hook may change them.
 */
#include "server/config/Config.h"
#include "server/games/Games.h"

namespace Server {

Wire::PuzzleConfigModel PuzzleConfig(const Call& call) {
  Wire::PuzzleConfigModel config{
      .PuzzleDisplayOrder = {.Order = GamesOffered(call)},
      .AdsControl = {.Enabled = true, .MinPuzzlesCompleted = 0},
      .ShopOfferCooldown = TimeSpan(24, 0, 0),
      .ShopOfferBeforeAd = false,
      .GiveUpOfferCooldown = TimeSpan(0, 0, 1),
      .DailyPuzzleStatisticsMininimoJogos = 3,
  };
  // The hooks run in the order of `Games()`, so if two set the same field, the later one wins.
  for (auto& game : Games())
    if (game.Configure) game.Configure(config);
  return config;
}

}
