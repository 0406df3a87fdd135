/*
 * Checks how a flame grows with the days played, weakens with those missed and can be bought back.
 * The first tests feed numbered days to a bare Streak and ask On for the state of the last one.
 * One test then carries stored streaks from the older form into the present one. The rest go
 * through the server, where the server's date and the player's Today are set apart, because a
 * puzzle may be ended or reported on a later day than its own.
 */
#include "server/flame/Flame.h"
#include "server/store/Database.h"
#include "tests/server/Playing.h"

namespace Server {

using enum Wire::FlameState;

// One sign a day, the last for today: x played, . didn't, r recovered, d declined to.
TEST(Streak, GrowsWeakensAndIsRecovered) {
  // before is the flame as it comes into today, now the flame as today leaves it. Today weakens
  // nothing while it can still be played: "x." stays at Fraca. Each missed day before it costs one
  // step, so "xxx.." falls from Forte to Media, and "xx..." goes out with 2 days to recover. That
  // offer still stands after five unplayed signs and is gone after six.
  struct {
    std::string_view days;
    Wire::FlameState before, now;
    int run, recoverable;
  } cases[] = {
      {".", Apagada, Apagada, 0, 0},       {"x", Apagada, Fraca, 1, 0},          {"x.", Fraca, Fraca, 1, 0},
      {"xxx", Media, Forte, 3, 0},         {"xxxx", Forte, Forte, 4, 0},         {"xxx..", Forte, Media, 3, 0},
      {"xxx.x", Media, Forte, 4, 0},       {"x..", Fraca, Apagada, 0, 0},        {"xx...", Fraca, Apagada, 0, 2},
      {"xx.....", Apagada, Apagada, 0, 2}, {"xx......", Apagada, Apagada, 0, 0}, {"xx..x", Apagada, Fraca, 1, 2},
      {"xx..r", Apagada, Media, 2, 0},     {"xx..d.", Apagada, Apagada, 0, 0},   {"xx..x.", Fraca, Fraca, 1, 2},
      {"xx..xr", Apagada, Forte, 3, 0},    {"xx..xd", Fraca, Fraca, 1, 0},       {"xx..xx", Fraca, Media, 2, 0},
      {"xx..x.r", Apagada, Forte, 3, 0},
  };
  for (auto [days, before, now, run, recoverable] : cases) {
    Streak streak;
    Day today = 1000;
    for (char sign : days) {
      ++today;
      if (sign == 'x') streak.Play(today);
      if (sign == 'r') streak.Recover(today);
      if (sign == 'd') streak.DeclineRecovery(today);
    }
    auto flame = streak.On(today);
    EXPECT_EQ(std::tuple(flame.Anterior, flame.Atual, flame.DiasAcesa), std::tuple(before, now, run)) << days;
    EXPECT_EQ(flame.SequenciaRecuperavel, recoverable) << days;
    EXPECT_GE(flame.MelhorSequencia, run) << days;
  }
}

// m ends a puzzle that was begun the day before, M after another one of today, R after the flame was recovered.
TEST(Streak, CountsBothDaysOfAPuzzle) {
  // In "xx.m" the puzzle fills the missed third day and adds the fourth, which makes 4. In "xxxm"
  // yesterday counted already, so only today is added. In "xx...M" two days stay missed, the old
  // run is lost and only the puzzle's own two days count.
  struct {
    std::string_view days;
    int run;
  } cases[] = {{"xx.m", 4}, {"xx.M", 4}, {"xxxm", 4}, {"xxxM", 4}, {"xx...M", 2}, {".m", 2}, {".M", 2}, {"xx...R", 4}};
  for (auto [days, run] : cases) {
    Streak streak;
    Day today = 1000;
    for (char sign : days) {
      ++today;
      if (sign == 'x' || sign == 'M') streak.Play(today);
      if (sign == 'R') streak.Recover(today);
      if (sign == 'm' || sign == 'M' || sign == 'R') streak.PlaySinceYesterday(today);
    }
    EXPECT_EQ(streak.On(today).DiasAcesa, run) << days;
  }
}

// An empty battery sets it back by years, a journey to the west by a day; a wrong date is set by hand.
TEST(Streak, LosesNothingToAClockThatIsWrongForADayOrTwo) {
  constexpr Day today = 1000;
  for (int wrongBy : {-400, -9, -5, -2, -1, 1, 2, 5, 400})
    for (int daysOfWrongClock : {1, 2}) {
      Streak streak;
      // Five days, 995 to 999, are played with the right clock.
      for (Day day = today - 5; day < today; ++day) streak.Play(day);
      for (Day day = today; day < today + daysOfWrongClock; ++day) streak.Play(day + wrongBy);

      Day right = today + daysOfWrongClock;
      streak.Play(right);
      // The five days before and the right one after make 6. With -400 for one day, day 1000 is
      // stored as 600, and day 1001 must still find the run that ended on 999. Wrongly dated days
      // may add to the run, hence "at least".
      EXPECT_GE(streak.On(right).DiasAcesa, 6) << wrongBy << " " << daysOfWrongClock;
    }
}

TEST_F(WithServer, KeepsTheFlamesOfOlderFiles) {
  // Day 1000 is the day asked about. In the last two rows the outer run has a date far from it,
  // and the inner run of 5 that ended on day 999 has to win.
  constexpr std::pair<const char*, int> flames[] = {
      {R"({"Run": 0, "BestRun": 0, "LastPlayed": 0})", 0},
      {R"({"Run": 7, "BestRun": 9, "LastPlayed": 999})", 7},
      {R"({"Run": 1, "BestRun": 5, "LastPlayed": 1365, "Before": {"Run": 5, "LastPlayed": 999}})", 5},
      {R"({"Run": 1, "BestRun": 5, "LastPlayed": 600, "Ahead": {"Run": 5, "LastPlayed": 999}})", 5},
  };
  auto file = Settings.Folder / "flames.db";
  // Each call opens the file afresh and closes it at its end. Without isNew the table stays in its
  // older form, so the second call meets the rows as an older server would have left them and
  // changes them before work reads them.
  auto open = [&](bool isNew, const std::function<void(Database&)>& work) {
    Database database(file);
    database.AddTables("CREATE TABLE IF NOT EXISTS flames (streak TEXT);");
    if (isNew) database.ChangeTables(2, Flame::DaysPlayed);
    database.Transact([&] {
      work(database);
      return true;
    });
  };
  open(false, [&](Database& database) {
    for (auto [flame, run] : flames) database.Run("INSERT INTO flames (streak) VALUES (?)", std::string(flame));
  });
  open(true, [&](Database& database) {
    // The order of insertion has to be kept, as results are matched with flames by index.
    auto streaks = database.Column<Streak>("SELECT streak FROM flames ORDER BY rowid");
    for (std::size_t i = 0; i < std::size(flames); ++i) {
      EXPECT_EQ(streaks.at(i).On(1000).DiasAcesa, flames[i].second) << flames[i].first;
    }
  });
}

TEST_F(Playing, EndsYesterdaysPuzzlesAfterMidnight) {
  auto beginOn = [&](int day, Difficulty difficulty) {
    Server.SetDate(DateTime(2026, 12, day));
    return Fetch(10, difficulty);
  };
  // Both are puzzles of the 10th, but the second is handed out on the 11th, where the server's
  // date then stays.
  auto begunInTime = beginOn(10, Regular), begunLate = beginOn(11, Hard);
  Today = 11;
  auto config = Login().Config.Level;

  auto ending = Complete(Solution(begunInTime));
  EXPECT_EQ(ending.Chama.DiasAcesa, 2) << "both days were played";
  EXPECT_EQ(ending.XpComputeResult.XpGained, config.DailyWin);
  // The puzzle begun late earns what one from the calendar does, not what a daily one does.
  EXPECT_EQ(Complete(Solution(begunLate)).XpComputeResult.XpGained, config.HardModeCalendarWin);
}

TEST_F(Playing, CountsALateResultForItsDay) {
  auto play = [&](int day, int now) {
    Server.SetDate(DateTime(2026, 12, now));
    Today = day;
    return Win(day);
  };
  play(1, 1);
  play(3, 3);
  play(4, 4);
  // The result for the 2nd arrives on the 4th and closes the gap between the 1st and the 3rd, so
  // all four days make one run.
  play(2, 4);
  Today = 4;
  EXPECT_EQ(Login().PlayerChama.DiasAcesa, 4);
  Server.SetDate(DateTime(2026, 12, 8));
  Today = 8;
  // The 5th, 6th and 7th were missed, one step each, which puts out even the strongest flame.
  EXPECT_EQ(Login().PlayerChama.DiasAcesa, 0);
}

TEST_F(Playing, PaysOnceForARecoveredFlame) {
  auto recover = [&](const char* coins) {
    return Player.Ask(MirelApiEndpoint.FlameRecover.Uri, {{"date", Date(Today)}, {"valorPago", coins}})["Ok"] == true;
  };
  // Today is the fixture's own field and stands at 3 after the loop, when the flame still burns
  // and there is nothing to recover.
  for (Today = 1; Today <= 2; ++Today) Win(Today);
  EXPECT_FALSE(recover("0"));

  Today = 5;
  EXPECT_TRUE(Login().PlayerChama.Recuperavel);
  // One coin more than the player has.
  EXPECT_FALSE(recover("301"));
  for (int attempt = 0; attempt < 2; ++attempt) EXPECT_TRUE(recover("100"));
  EXPECT_EQ(Coins(), 200);
  // The two recovered days and today.
  EXPECT_EQ(Win(Today).Chama.DiasAcesa, 3);

  Today = 19;
  EXPECT_FALSE(recover("100"));
  Today = 18;
  // The login on the 18th no longer shows the offer, yet the recovery is still accepted; for the
  // 19th it is refused.
  EXPECT_FALSE(Login().PlayerChama.Recuperavel);
  EXPECT_TRUE(recover("100")) << "the offer was left open";
}

}
