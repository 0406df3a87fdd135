#include "mirel/services/statistics/GameStatisticsRepository.h"
#include "pelto/database/Single.h"
#include "tests/platform/TemporaryFolder.h"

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

TEST(GameStatisticsRepository, FindsTheStatisticsOfALanguage) {
  TemporaryFolder folder;
  Database database(folder.Path);
  database.GetCollection(PlayerStatistics::StoreName).UpdateInsertAndRemoveDocuments({Json::parse(R"({
        "Id": "00000000-0000-0000-0000-000000000001", "Language": "pt", "TotalGamesPlayed": 12,
        "GameModeStatistics": {"8": {"GamesPlayed": 12, "CurrentWinSequence": 4, "BestWinSequence": 5}}})")});
  for (int games : {1, 2}) {
    auto statistics = std::make_shared<PlayerStatistics>();
    statistics->Language = "en";
    statistics->TotalGamesPlayed = games;
    Save(database, statistics);
  }

  auto session = database.CreateSession();
  GameStatisticsRepository repository(session);
  EXPECT_EQ(repository.GetAll().size(), 3);
  EXPECT_EQ(repository.GetByLanguage("en")->TotalGamesPlayed, 1);
  EXPECT_EQ(repository.GetByLanguage("pt")->GetGameStatistic(PuzzleType::Sudoku).Streak, 4);
  EXPECT_FALSE(repository.GetByLanguage("PT"));
}

}
