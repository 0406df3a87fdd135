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
}

}
