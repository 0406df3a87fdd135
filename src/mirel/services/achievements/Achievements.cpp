/*
 * Turns a game event into the achievements it counts towards. The three getters pass key prefixes
 * to StartingWith, which looks them up in Keys and derives the id from the key's place in the list
 * and the step count from the number at its end.
 */
#include "mirel/services/achievements/Achievements.h"

#include <fmt/format.h>

#include "mirel/services/values/GameFacts.h"

namespace Mirel::Account::Achievements {

namespace {

// An achievement's id at the games service ends in its position in this list, so new ones are added at the end.
constexpr std::string_view Keys[] = {
    "win_puzzle_1",
    "win_puzzle_25",
    "play_puzzle_15",
    "play_puzzle_50",
    "star_1",
    "star_7",
    "streak_3",
    "streak_7",
    "play_hardmode_5",
    "play_cryptogram_10",
    "play_secretword_10",
    "play_connected_10",
    "play_hashtag_10",
    "play_crossword_10",
    "play_crosswordmini_10",
    "play_password_10",
    "play_sudoku_10",
    "play_rungle_10",
    "play_tangle_10",
    "play_permuto_10",
    "play_wordsearch_10",
};

std::string_view NameOf(const GameFacts& game) {
  return game.AchievementName.empty() ? game.Name : game.AchievementName;
}

List StartingWith(const std::vector<std::string>& starts) {
  List found;
  for (const auto& start : starts)
    for (const auto& key : Keys) {
      // The prefixes end in an underscore, so that "play_crossword_" doesn't also take
      // "play_crosswordmini_10". A prefix without a match adds nothing.
      if (!key.starts_with(start)) continue;
      // `key` has to be a reference into Keys, since its address gives the position. The sixth
      // key, "star_7", becomes "MirelAchievement06" with 7 steps.
      found.push_back({.Key = std::string(key),
                       .IdPlayGames = fmt::format("MirelAchievement{:02}", &key - Keys + 1),
                       .Steps = std::stoi(std::string(key.substr(key.rfind('_') + 1)))});
    }
  return found;
}

}

List GetPuzzlePlay(Wire::PuzzleType type, bool wonPuzzle, bool hardMode) {
  std::vector<std::string> starts{"play_puzzle_", fmt::format("play_{}_", NameOf(FactsOf(type)))};
  if (wonPuzzle) starts.emplace_back("win_puzzle_");
  if (hardMode) starts.emplace_back("play_hardmode_");
  return StartingWith(starts);
}

List GetStar() { return StartingWith({"star_"}); }

List GetDailyStreak() { return StartingWith({"streak_"}); }

}
