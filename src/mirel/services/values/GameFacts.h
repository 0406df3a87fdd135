#pragma once
#include <span>
#include <string_view>

#include "mirel/services/values/AdGameType.h"
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/services/values/FlagType.h"
#include "pelto/text/TextKey.h"

namespace Wire {
struct PlayerStatisticsModel;
}

namespace Mirel {

struct IGameStatistic;

// Facts about a game that code outside its folders needs. Members without a default must be given.
struct GameFacts {
  struct Limit {
    TextKey Title, Body;
    std::string_view Icon;
  };

  PuzzleType Type;
  std::string_view Name;  // the name of its icon and its colour in the design system, also used by scripts
  TextKey Title;
  bool HasWords = true;                    // if false, its puzzles are the same in all languages
  std::optional<TextKey> Tip = {};         // a tip that takes the place of an ad
  std::optional<Limit> MoreMistakes = {};  // set if the game has its own texts for this

  FlagType Tutorial, HardTutorial;
  std::optional<FlagType> PlayTestTutorial = {};

  std::shared_ptr<IGameStatistic> (*Statistics)(const Wire::PlayerStatisticsModel&);
  // If two games were played equally often, the one with the lower number counts as the most played.
  int PlaceInTies;

  std::string_view EventName;
  std::string_view AchievementName = {};  // the name in the game centre, if it differs from Name
  Ads::AdGameType AdGameType;             // the ad after a puzzle of this game
  std::string_view AdPlacement;
};

std::span<const GameFacts> AllGameFacts();  // in the order of PuzzleType
const GameFacts* FindFacts(PuzzleType);     // null if the type is no game
const GameFacts& FactsOf(PuzzleType);       // throws if the type is no game

}
