/*
 * Plays sudoku against a running server and checks the puzzles, XP and statistics that come back.
 * A typical test fetches a puzzle, has the fixture solve it, perhaps spoils the solution, and
 * completes it. Fetching has to come first, because the server refuses a play that it did not hand
 * out. The tally of scores is also checked without a server, and the test of erased players reads
 * the database file itself to see what is left.
 */
#include <SQLiteCpp/SQLiteCpp.h>

#include "server/puzzles/Tally.h"
#include "tests/server/Playing.h"

namespace Server {

using Wire::PuzzleStatus;

struct Puzzles : Playing {
  Wire::GameMode SudokuOn(int day) {
    // Days count from 1, the list from 0.
    auto games = Login().Calendar.Days.at(day - 1).GameModes;
    return *std::ranges::find(games, Wire::PuzzleType::Sudoku, &Wire::GameMode::Type);
  }
};

TEST_F(Puzzles, AreTheSameForADayOnEveryServer) {
  TemporaryFolder elsewhere;
  PuzzleServer other({.Folder = elsewhere.Path, .Assets = ASSETS});
  ASSERT_TRUE(other.Start());
  Guest stranger(other);
  stranger.Token = stranger.Ask<Wire::PlayerRegisterModel>(MirelApiEndpoint.PlayerRegister).Token;

  // In UTC this is already 10:30 on the 11th. The date on the player's own clock decides, so it is
  // the puzzle of the 10th.
  Json lateThatDay{{"date", "2026-12-10T23:30:00-11:00"}, {"difficulty", 1}};
  auto id = stranger.Ask<Wire::SudokuModel>(MirelApiEndpoint.Sudoku.Get, lateThatDay).Id;
  EXPECT_EQ(Fetch(10).Id, id);
  EXPECT_NE(Fetch(11).Id, id);
  EXPECT_NE(Fetch(10, Hard).Id, id);
}

TEST_F(Puzzles, CountOnceHoweverOftenTheyAreCompleted) {
  auto play = Solution(Fetch(Today));
  EXPECT_EQ(SudokuOn(Today).Status, PuzzleStatus::Started);

  // The repetition has to give the first answer again, down to `NewBestTime`, and must not count
  // as a second game.
  for (int attempt = 0; attempt < 2; ++attempt) {
    auto answer = Complete(play);
    EXPECT_EQ(answer.XpComputeResult.XpGained, 40);
    EXPECT_EQ(answer.XpComputeResult.Level.TotalXp, 40);
    EXPECT_EQ(answer.PlayResult.Stats.GamesPlayed, 1);
    EXPECT_EQ(answer.PlayResult.Stats.NumerosPreenchidos, 40);
    EXPECT_TRUE(answer.PlayResult.Stats.NewBestTime);
    EXPECT_EQ(answer.Chama.DiasAcesa, 1);
  }
  EXPECT_EQ(SudokuOn(Today).Status, PuzzleStatus::Completed);
  EXPECT_EQ(SudokuOn(Today).HardModeStatus, PuzzleStatus::NotStarted);
  EXPECT_EQ(Login().Calendar.Days.at(Today - 1).CurrentPuzzles, 1);
}

TEST_F(Puzzles, EarnByDayModeAndOutcome) {
  using Play = Wire::PlayerSudokuPlay;
  // Day 10 pays twice as much as day 9, and Hard twice as much as Regular. Giving up, three
  // mistakes or a solution cut to 40 cells pays nothing.
  struct {
    int day;
    Difficulty difficulty;
    void (*spoil)(Play&);
    int xp;
  } cases[] = {
      {10, Hard, [](Play&) {}, 80},
      {9, Regular, [](Play&) {}, 20},
      {9, Hard, [](Play&) {}, 40},
      {1, Regular, [](Play& play) { play.GaveUp = true; }, 0},
      {2, Regular, [](Play& play) { play.NumeroDeErros = 3; }, 0},
      {3, Regular, [](Play& play) { play.Cells.resize(40); }, 0},
  };
  for (auto [day, difficulty, spoil, xp] : cases) {
    auto play = Solution(Fetch(day, difficulty));
    spoil(play);
    EXPECT_EQ(Complete(play).XpComputeResult.XpGained, xp) << day;
  }
  auto login = Login();
  // Three of the six plays are wins. Their XP, 80 + 20 + 40 = 140, also passes the 100 that level
  // 1 takes, hence the reward below.
  EXPECT_EQ(login.PlayerStats.Sudoku.WinPercent, 50);
  EXPECT_EQ(login.PlayerStats.TotalHardModeGamesPlayed, 2);
  EXPECT_EQ(login.PlayerCarteira.ValoresAReceber.at(0).IndiceOrigem, Wire::ReceivableSourceId::LevelUp);
}

TEST_F(Puzzles, AreRefusedUnlessTheyWereHandedOut) {
  auto play = Solution(Fetch(Today));
  // Four things are refused in turn: a daily play sent as an unlimited one, a result that is no
  // play at all, an unknown `Assinatura`, and a look at the result of a day that is not completed.
  EXPECT_EQ(Player.Ask(MirelApiEndpoint.Sudoku.CompleteUnlimited.Uri, Ending(play))["Ok"], false);
  EXPECT_EQ(Player.Ask(MirelApiEndpoint.Sudoku.Complete.Uri, {{"result", 7}})["Ok"], false);
  play.Assinatura = Guid::Random();
  EXPECT_EQ(Player.Ask(MirelApiEndpoint.Sudoku.Complete.Uri, Ending(play))["Ok"], false);
  EXPECT_EQ(Player.Ask(MirelApiEndpoint.Sudoku.Result.Uri, Choice(Today, Regular))["Ok"], false);
}

TEST_F(Puzzles, ShowAnEarlierResultWithThePresentStatistics) {
  auto first = Win(8).PlayResult;
  Win(9);
  auto again = Player.Ask<Wire::PlayerSudokuPlayResult>(MirelApiEndpoint.Sudoku.Result, Choice(8, Regular));
  EXPECT_EQ(again.Puzzle.Id, first.Puzzle.Id);
  EXPECT_EQ(again.Play.Date.ToString(), first.Play.Date.ToString());
  // The play is the old one, but the statistics include the win of day 9 that came after it.
  EXPECT_EQ(again.Stats.GamesPlayed, 2);
  EXPECT_FALSE(again.Stats.NewBestStreak);
}

TEST_F(Puzzles, WithoutLimitStayUntilTheyAreCompleted) {
  auto fetch = [&] { return Player.Ask<Wire::SudokuModel>(MirelApiEndpoint.Sudoku.GetUnlimited); };
  auto first = fetch();
  EXPECT_EQ(fetch().Id, first.Id);

  for (int attempt = 0; attempt < 2; ++attempt) {
    auto answer = Player.Ask<Wire::PlayerSudokuCompleteUnlimitedResult>(MirelApiEndpoint.Sudoku.CompleteUnlimited,
                                                                        Ending(Solution(first)));
    EXPECT_EQ(answer.XpComputeResult.Level.TotalXp, 20);
    // An unlimited win earns XP but does not light the flame.
    EXPECT_EQ(answer.Chama.DiasAcesa, 0);
    EXPECT_NE(answer.NextPuzzle.value().Id, first.Id);
    // The repeated call must name the same next puzzle as `fetch` does, or the player would lose
    // one that was never played.
    EXPECT_EQ(answer.NextPuzzle.value().Id, fetch().Id);
  }
}

TEST_F(Puzzles, TellHowAllPlayersDid) {
  Win(Today);
  Player = NewPlayer();
  auto play = Solution(Fetch(Today));
  play.GaveUp = true;
  Complete(play);

  auto choice = Choice(Today, Regular);
  choice["gameMode"] = "8";
  auto day = Player.Ask<Wire::DailyPuzzleStatisticsModel>(MirelApiEndpoint.GetDailyPuzzleStatistics, choice);
  EXPECT_EQ(std::tuple(day.GamesPlayed, day.Wins, day.WinRate), std::tuple(2, 1, 50.0));
}

TEST_F(Puzzles, CanBeReported) {
  Json report{{"feedback", "Too easy"},    {"puzzleId", Fetch(Today).Id.ToString()},
              {"gameModeType", 8},         {"gameModeCategory", 1},
              {"puzzleDate", Date(Today)}, {"playerData", "1.0"}};
  for (int attempt = 0; attempt < 2; ++attempt)
    EXPECT_EQ(Player.Ask(MirelApiEndpoint.ReportPuzzle.Uri, report)["Ok"], true);
}

TEST(Tally, TakesTimesFromWinsOnly) {
  auto minutes = [](int count) { return TimeSpan(0, count, 0); };
  // The loss is the fastest game, so it would show up as the best time if it counted. The wins
  // average (4 + 6 + 2) / 3 = 4 minutes. The loss also ends a streak of 2, and the last win starts
  // a new one at 1, which is no record.
  const Score scores[] = {{true, minutes(4)}, {true, minutes(6)}, {false, minutes(1)}, {true, minutes(2)}};
  auto tally = TallyOf(scores);
  EXPECT_EQ(std::tuple(tally.Wins, tally.WinPercent, tally.Streak, tally.BestStreak), std::tuple(3, 75.0, 1, 2));
  EXPECT_EQ(std::tuple(tally.AverageTime, tally.BestTime), std::tuple(minutes(4), minutes(2)));
  EXPECT_TRUE(tally.NewBestTime);
  EXPECT_FALSE(tally.NewBestStreak);
}

TEST_F(Puzzles, AreForgottenWithTheirLastPlayer) {
  auto unlimited = [&] { return Player.Ask<Wire::SudokuModel>(MirelApiEndpoint.Sudoku.GetUnlimited); };
  auto completeUnlimited = [&](const Wire::SudokuModel& puzzle) {
    return Player.Ask(MirelApiEndpoint.Sudoku.CompleteUnlimited.Uri, Ending(Solution(puzzle)))["Ok"] == true;
  };
  SQLite::Database file((Settings.Folder / "server.db").string());
  auto count = [&](std::string_view table) {
    // SQL cannot bind the name of a table as a parameter, so it goes into the text.
    return file.execAndGet(fmt::format("SELECT count(*) FROM {}", table)).getInt();
  };

  Win(9);
  Fetch(8);
  EXPECT_TRUE(completeUnlimited(unlimited()));
  // `first` keeps the account that is to be erased, while the fixture goes on as a new player.
  auto first = std::exchange(Player, NewPlayer());
  auto daily = Solution(Fetch(8));
  auto open = unlimited();

  first.Ask("player/erasedata");
  // Day 8 stays because the second player has fetched it too, and so does that player's open
  // unlimited puzzle. Day 9 belonged to the first player alone and goes.
  EXPECT_EQ(count("puzzles"), 2) << "those that the second player has begun";
  Complete(daily);
  EXPECT_TRUE(completeUnlimited(open));

  Player.Ask("player/erasedata");
  // All but the digests that tell a late call that its account is gone.
  SQLite::Statement tables(file, "SELECT name FROM sqlite_master WHERE type = 'table' AND name <> 'closed_tokens'");
  while (tables.executeStep()) EXPECT_EQ(count(tables.getColumn(0).getString()), 0) << tables.getColumn(0).getString();
}

}
