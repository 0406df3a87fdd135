#pragma once
#include <string>
#include <vector>

#include "mirel/services/Mirel.h"
#include "wire/puzzle/PuzzleType.h"

namespace Mirel::Account::Achievements {

inline constexpr std::string_view WeeklyXpLeaderboard = "weekly_xp";

struct Achievement {
  std::string Key;  // such as "win_puzzle_25"
  std::string IdPlayGames;
  int Steps = 0;  // the number at the end of its key
};
using List = std::vector<Achievement>;

List GetPuzzlePlay(Wire::PuzzleType, bool wonPuzzle, bool hardMode);
List GetStar();
List GetDailyStreak();

}
