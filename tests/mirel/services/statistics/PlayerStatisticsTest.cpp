/*
 * Checks the statistics of a player from the wire model through the domain records to the database
 * and back. The first tests work on PlayerStatistics and the password record in memory: picking
 * the top game, replacing one game's record and refusing impossible figures. The last one saves
 * whole sets of statistics and reads each game's own record out of them again.
 */
#include "mirel/services/statistics/GameStatisticsRepository.h"
#include "pelto/database/Single.h"
#include "tests/platform/TemporaryFolder.h"

namespace Mirel::Puzzle {

using Wire::PuzzleType;

TEST(PlayerStatistics, FindsTheBestGame) {
  Wire::PlayerStatisticsModel model;
  EXPECT_EQ(PlayerStatistics(model).GetGameModeMaisJogado(), PuzzleType::Unknown);

  // Two games share the highest count, and the tie goes to Hashtag.
  model.Hashtag.GamesPlayed = model.Sudoku.GamesPlayed = 12;
  PlayerStatistics statistics(model);
  EXPECT_EQ(statistics.GetGameModeMaisJogado(), PuzzleType::Hashtag);
  EXPECT_FALSE(statistics.HasWins());
  EXPECT_THROW(statistics.GetGameStatistic(PuzzleType::Unknown), std::logic_error);
}

TEST(PlayerStatistics, TakesOnlyTheRecordOfTheSameGame) {
  PlayerStatistics statistics{Wire::PlayerStatisticsModel()};
  auto newer = std::make_shared<SudokuStatistics>();
  newer->GamesPlayed = newer->BestWinSequence = 1;

  // The record's class has to fit the puzzle type it is filed under; a Sudoku record offered as a
  // crossword is refused.
  EXPECT_THROW(statistics.UpdateGameStatistic(newer, PuzzleType::RegularCrossword), std::logic_error);
  EXPECT_FALSE(statistics.HasWins());
  statistics.UpdateGameStatistic(newer, PuzzleType::Sudoku);
  EXPECT_EQ(statistics.GetGameModeMaiorBestWinSequence(), PuzzleType::Sudoku);
}

TEST(PasswordStatistics, CountsGuessesPerGameAndRefusesWhatCannotBe) {
  Wire::PasswordStatisticsModel model;
  model.GamesPlayed = 4;
  model.JogadasByTentativas = {{3, 2}, {5, 1}};
  // 3 guesses in 2 games and 5 in 1 make 11 guesses; over 4 games played that is 2.75, cut to 2.
  // Dividing by the 3 games listed would give 3.
  EXPECT_EQ(ToDomain(model).AttemptAvg(), 2);

  model.Wins = -1;
  // The conversion itself does the checking, so a negative count cannot reach the domain.
  EXPECT_THROW(ToDomain(model), std::logic_error);
}

TEST(GameStatisticsRepository, KeepsTheFiguresOfEachGame) {
  TemporaryFolder folder;
  Database database(folder.Path);
  // The database has to know the record types before anything is saved or read.
  GameStatisticsRepository::RegisterRecords(database);

  Wire::PlayerStatisticsModel model;
  model.Password.JogadasByTentativas = {{3, 7}};
  model.SecretWord.WinsByAttempts = GamesByCount({{9, 2}});
  model.Sudoku.NumerosAnotados = 5;
  for (std::string language : {"en", "pt", "en"}) {
    auto statistics = std::make_shared<PlayerStatistics>(model);
    statistics->Language = language;
    // Counts up after use, so the three sets carry 0, 1 and 2 and can be told apart later.
    statistics->TotalGamesPlayed = model.TotalGamesPlayed++;
    Save(database, statistics);
  }

  auto session = database.CreateSession();
  GameStatisticsRepository repository(session);
  // A repeated language adds a set instead of replacing one; asking for "en" gives the first, with
  // 0 games. Upper case does not match.
  EXPECT_EQ(repository.GetAll().size(), 3);
  EXPECT_EQ(repository.GetByLanguage("en")->TotalGamesPlayed, 0);
  EXPECT_FALSE(repository.GetByLanguage("PT"));

  auto stored = repository.GetByLanguage("pt");
  // The first argument only names the record class to expect. A record of another class makes the
  // reference cast throw std::bad_cast, and the result is a copy.
  auto figures = [&]<class Record>(const Record&, PuzzleType type) {
    return dynamic_cast<const Record&>(*stored->GetGameStatistic(type));
  };
  EXPECT_EQ(figures(PasswordStatistics(), PuzzleType::Password).JogadasByTentativas, GamesByCount({{3, 7}}));
  EXPECT_EQ(figures(SecretWordStatistics(), PuzzleType::SecretWord).JogadasByTentativas, GamesByCount({{9, 2}}));
  EXPECT_EQ(figures(SudokuStatistics(), PuzzleType::Sudoku).NumerosAnotados, 5);
  EXPECT_EQ(figures(CrosswordsStatistics(), PuzzleType::MiniCrossword).StatisticType, CrosswordStatisticType::Mini);
}

}
