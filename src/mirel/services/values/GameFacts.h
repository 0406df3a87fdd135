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

// What can be said of a game without its code. What has no default must be given: a row without it doesn't compile.
struct GameFacts {
  // The words with which more mistakes, moves or time are offered.
  struct Limit {
    TextKey Title, Body;
    std::string_view Icon;
  };

  PuzzleType Type;
  std::string_view Name;  // of its icon and its colour in the design system, and in scripts
  TextKey Title;
  bool HasWords = true;                    // else its puzzles are the same in all languages
  std::optional<TextKey> Tip = {};         // shown in place of an ad
  std::optional<Limit> MoreMistakes = {};  // if it has words of its own

  FlagType Tutorial, HardTutorial;
  std::optional<FlagType> PlayTestTutorial = {};

  std::shared_ptr<IGameStatistic> (*Statistics)(const Wire::PlayerStatisticsModel&);
  int PlaceInTies;  // of two games that were played as often, the one with the lower number counts as played most

  std::string_view EventName;             // in analytics
  std::string_view AchievementName = {};  // in the game centre, if it isn't Name
  Ads::AdGameType AdGameType;             // the ad that follows a puzzle
  std::string_view AdPlacement;
};

std::span<const GameFacts> AllGameFacts();  // in the order of PuzzleType
const GameFacts* FindFacts(PuzzleType);     // null for what is no game
const GameFacts& FactsOf(PuzzleType);       // an error for what is no game

}
