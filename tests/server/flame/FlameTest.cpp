#include "server/flame/Streak.h"
#include "tests/server/Playing.h"

namespace Server {

using enum Wire::FlameState;

// One sign a day, the last for today: x played, . didn't, r recovered, d declined to.
TEST(Streak, GrowsWeakensAndIsRecovered) {
  struct {
    std::string_view days;
    Wire::FlameState before, now;
    int run, recoverable;
  } cases[] = {
      {".", Apagada, Apagada, 0, 0},       {"x", Apagada, Fraca, 1, 0},          {"x.", Fraca, Fraca, 1, 0},
      {"xxx", Media, Forte, 3, 0},         {"xxxx", Forte, Forte, 4, 0},         {"xxx..", Forte, Media, 3, 0},
      {"xxx.x", Media, Forte, 4, 0},       {"x..", Fraca, Apagada, 0, 0},        {"xx...", Fraca, Apagada, 0, 2},
      {"xx.....", Apagada, Apagada, 0, 2}, {"xx......", Apagada, Apagada, 0, 0}, {"xx..x", Apagada, Fraca, 1, 0},
      {"xx..r", Apagada, Media, 2, 0},     {"xx..d.", Apagada, Apagada, 0, 0},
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
  }
}

// m ends a puzzle that was begun the day before, M after another one of today.
TEST(Streak, CountsBothDaysOfAPuzzle) {
  struct {
    std::string_view days;
    int run;
  } cases[] = {{"xx.m", 4}, {"xx.M", 4}, {"xxxm", 4}, {"xxxM", 4}, {"xx...M", 2}, {".m", 2}};
  for (auto [days, run] : cases) {
    Streak streak;
    Day today = 1000;
    for (char sign : days) {
      ++today;
      if (sign == 'x' || sign == 'M') streak.Play(today);
      if (sign == 'm' || sign == 'M') streak.PlaySinceYesterday(today);
    }
    EXPECT_EQ(streak.On(today).DiasAcesa, run) << days;
  }
}

TEST(Streak, GoesOnAfterTheClockWasAhead) {
  constexpr Day today = 1000, ahead = today + 365;
  Streak streak;
  for (Day day = today - 5; day < today; ++day) streak.Play(day);
  streak.Play(ahead);

  Streak ofOldFile = streak;
  ofOldFile.Before = {};
  for (auto [known, run] : {std::pair(streak, 6), std::pair(ofOldFile, 2)}) {
    known.Correct(today);
    EXPECT_EQ(known.On(today).DiasAcesa, run - 1);
    known.Play(today);
    EXPECT_EQ(known.On(today).DiasAcesa, run);
  }
}

// An empty battery sets it back by a year, a journey to the west by a day.
TEST(Streak, GoesOnAfterTheClockWasBehind) {
  constexpr Day today = 1000;
  for (int behind : {365, 2, 1}) {
    Streak streak;
    for (Day day = today - 3; day < today; ++day) streak.Play(day);
    Day wrong = today - behind;
    streak.Correct(wrong);
    streak.Play(wrong);

    streak.Correct(today);
    EXPECT_EQ(streak.On(today).Atual, Forte) << behind;
    EXPECT_GE(streak.On(today).DiasAcesa, 3) << behind;
    int run = streak.Run;
    streak.Play(today);
    EXPECT_EQ(streak.On(today).DiasAcesa, run + 1) << behind;
  }
}

TEST_F(Playing, EndsYesterdaysPuzzlesAfterMidnight) {
  auto beginOn = [&](int day, Difficulty difficulty) {
    Server.SetDate(DateTime(2026, 12, day));
    return Fetch(10, difficulty);
  };
  auto begunInTime = beginOn(10, Regular), begunLate = beginOn(11, Hard);
  Today = 11;
  auto config = Login().Config.Level;

  auto ending = Complete(Solution(begunInTime));
  EXPECT_EQ(ending.Chama.DiasAcesa, 2) << "both days were played";
  EXPECT_EQ(ending.XpComputeResult.XpGained, config.DailyWin);
  EXPECT_EQ(Complete(Solution(begunLate)).XpComputeResult.XpGained, config.HardModeCalendarWin);
}

TEST_F(Playing, PaysOnceForARecoveredFlame) {
  auto recover = [&](const char* coins) {
    return Player.Ask(MirelApiEndpoint.FlameRecover.Uri, {{"date", Date(Today)}, {"valorPago", coins}})["Ok"] == true;
  };
  for (Today = 1; Today <= 2; ++Today) Win(Today);
  EXPECT_FALSE(recover("0"));

  Today = 5;
  EXPECT_TRUE(Login().PlayerChama.Recuperavel);
  EXPECT_FALSE(recover("301"));
  for (int attempt = 0; attempt < 2; ++attempt) EXPECT_TRUE(recover("100"));
  EXPECT_EQ(Coins(), 200);
  EXPECT_EQ(Win(Today).Chama.DiasAcesa, 3);

  Today = 13;
  EXPECT_FALSE(recover("100"));
  Today = 12;
  EXPECT_FALSE(Login().PlayerChama.Recuperavel);
  EXPECT_TRUE(recover("100")) << "it was offered until midnight";
}

}
