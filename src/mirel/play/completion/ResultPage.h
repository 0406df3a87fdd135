#pragma once

#include "mirel/services/Mirel.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/Builder.h"

namespace Wire {
struct PuzzleConfigModel;
}

namespace Mirel {
class IGenericSceneManager;
}

namespace Mirel::Play {

// A game fills these columns of the completion screen, from top to bottom. An empty column takes no room.
struct ResultPage {
  static constexpr float Width = 556;  // the width of each column on the narrowest screen

  Builder Summary;   // numbers about this play
  Builder Player;    // the board as the player left it; after a win, the solved one
  Builder Solution;  // if it isn't empty, a button offers to show it
  Builder Extras;    // clues, words that were found, charts

  IGenericSceneManager& Screen;
  bool JustPlayed = false;  // false for a day that is opened again
  TextKey SolutionButton = TextKey::puzzle_complete_show_solution;
};

struct BonusTerms {
  const Wire::PuzzleConfigModel& Config;
  int Xp = 0;      // the bonus from the server, multiplied by the factor
  int Factor = 1;  // 2 if an ad has doubled the reward
};

// The reward of a play beyond the puzzle's own XP.
struct ResultBonus {
  Words Line;         // shown below the result; empty if there is no bonus
  Words OverlayLine;  // shown on the XP overlay; if it is empty, the overlay shows `Line`
  int Coins = 0;      // multiplied by the factor
};

std::string XpAmount(int);
std::string CoinAmount(int);
void AllowAmounts(TextController&);  // lets a text show the icons of XpAmount

}
