#include "mirel/services/statistics/PlayerStatistics.h"

namespace Mirel::Puzzle {

using Wire::PuzzleType;

TEST(PlayerStatistics, FindsTheBestGame) {
  EXPECT_EQ(PlayerStatistics().GetGameModeMaisJogado(), PuzzleType::Unknown);

  Wire::PlayerStatisticsModel model;
  model.Hashtag.GamesPlayed = model.Sudoku.GamesPlayed = 12;
  PlayerStatistics statistics(model);
  EXPECT_EQ(statistics.GetGameModeMaisJogado(), PuzzleType::Hashtag);
  EXPECT_FALSE(statistics.HasWins());

  statistics.UpdateGameStatistic({.GamesPlayed = 13, .BestStreak = 1}, PuzzleType::MiniCrossword);
  EXPECT_EQ(statistics.GetGameModeMaisJogado(), PuzzleType::MiniCrossword);
  EXPECT_EQ(statistics.GetGameStatistic(PuzzleType::RegularCrossword).GamesPlayed, 0);
  EXPECT_TRUE(statistics.HasWins());
  EXPECT_THROW(statistics.GetGameStatistic(PuzzleType::Unknown), std::logic_error);
}

}
