#pragma once
#include <optional>

#include "mirel/services/Mirel.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/Builder.h"

namespace Wire {
struct PuzzleConfigModel;
}

namespace Mirel {
class IGenericSceneManager;
}

// What the completion screen and a game hand each other: see Game.
namespace Mirel::Play {

// The columns of the completion screen that a game fills, from top to bottom. One that stays empty takes no room.
struct ResultPage {
  static constexpr float Width = 556;  // the width of each column on the narrowest screen

  Builder Summary;   // figures of this play
  Builder Player;    // the board as the player left it; after a win, the solved one
  Builder Solution;  // if anything stands here, a button offers to show it
  Builder Extras;    // clues, words that were found, charts

  IGenericSceneManager& Screen;
  bool JustPlayed = false;  // false for a day that is opened again
  TextKey SolutionButton = TextKey::puzzle_complete_show_solution;
};

// What a game needs to know to tell of its bonus.
struct BonusTerms {
  const Wire::PuzzleConfigModel& Config;
  int Xp = 0;      // the bonus as the server has counted it, times the factor
  int Factor = 1;  // 2 once an ad has doubled the reward
};

// What a play has earned beyond the puzzle's own XP.
struct ResultBonus {
  Words Line;         // stands below the result; empty if there is no bonus
  Words OverlayLine;  // stands on the XP overlay; if it is empty, `Line` does
  int Coins = 0;      // the coins of the bonus, multiplied by the factor
};

// An amount of XP with its icon, for the lines of ResultBonus.
std::string XpAmount(int);
std::string CoinAmount(int);
void AllowAmounts(TextController&);  // lets a label show the icons of XpAmount

}
