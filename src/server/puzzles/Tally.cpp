/*
 * Computes the figures that games share from lists of results and counts.
 */
#include "server/puzzles/Tally.h"

namespace Server {

Tally TallyOf(std::span<const Score> scores) {
  Tally tally;
  TimeSpan timeOfWins;
  for (auto [won, elapsed] : scores) {
    tally.Streak = won ? tally.Streak + 1 : 0;
    // Must come before BestStreak is raised, or it would never be true.
    tally.NewBestStreak = tally.Streak > tally.BestStreak;
    tally.BestStreak = std::max(tally.BestStreak, tally.Streak);
    tally.NewBestTime = won && (tally.Wins == 0 || elapsed < tally.BestTime);
    if (tally.NewBestTime) tally.BestTime = elapsed;
    if (!won) continue;
    ++tally.Wins;
    timeOfWins += elapsed;
  }

  tally.GamesPlayed = int(scores.size());
  // Without wins there is no average, and the division would fail.
  if (tally.Wins == 0) return tally;
  tally.WinPercent = 100.0 * tally.Wins / tally.GamesPlayed;
  tally.AverageTime = TimeSpan::FromTicks(timeOfWins.Ticks() / tally.Wins);
  return tally;
}

// The amount is cut to the room left below the maximum, and a negative one counts as 0. The total
// itself must not be negative.
void AddTo(int& total, int amount) { total += std::clamp(amount, 0, std::numeric_limits<int>::max() - total); }

// One 3 and three 5s give 18 / 4 = 4.5.
double AverageOf(const std::map<int, int>& counts) {
  double sum = 0, total = 0;
  for (auto [figure, count] : counts) {
    sum += double(figure) * count;
    total += count;
  }
  return sum / total;
}

}
