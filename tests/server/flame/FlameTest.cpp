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
  } cases[] = {{"xx.m", 4}, {"xx.M", 4}, {"xxxm", 4}, {"xxxM", 4}, {"xx...M", 2}, {".m", 2}, {".M", 2}};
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

// An empty battery sets it back by years, a journey to the west by a day; a wrong date is set by hand.
TEST(Streak, LosesNothingToAClockThatIsWrongForAWhile) {
  constexpr Day today = 1000;
  for (int wrongBy : {-400, -5, -2, -1, 1, 2, 5, 400})
    for (bool playedBefore : {false, true})
      for (int daysOfWrongClock : {0, 2}) {
        Streak streak;
        auto play = [&](Day day) {
          streak.Correct(day);
          streak.Play(day);
        };
        for (Day day = today - 5; day < today; ++day) play(day);
        if (playedBefore) play(today);
        for (Day day = today; day <= today + daysOfWrongClock; ++day) play(day + wrongBy);

        Day right = today + daysOfWrongClock + 1;
        play(right);
        auto story = fmt::format("{} {} {}", wrongBy, playedBefore, daysOfWrongClock);
        EXPECT_GE(int(streak.On(right).Atual), int(Media)) << story;
        EXPECT_GE(streak.On(right).DiasAcesa, 6 + playedBefore) << story;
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

  Today = 19;
  EXPECT_FALSE(recover("100"));
  Today = 18;
  EXPECT_FALSE(Login().PlayerChama.Recuperavel);
  EXPECT_TRUE(recover("100")) << "the offer was left open";
}

}
