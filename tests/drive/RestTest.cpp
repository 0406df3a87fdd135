/*
 * Makes sure that a screen left alone costs no drawing and that playing makes no frame wait for
 * the disk. Both are read from counters: pictures drawn by the engine, and flushes made by this
 * thread.
 */
#include "drive/DiskWatch.h"
#include "drive/Play.h"
#include "mirel/services/values/GameFacts.h"

namespace Drive {

namespace {

class RestTest : public ::testing::TestWithParam<std::string> {
protected:
  void Do(const std::string& line) { ASSERT_TRUE(Game.Do(line)) << line; }

  // The frames of ten seconds in which something changes on the screen, once all has come to rest.
  int IdlePictures() {
    auto& engine = Engine::Current();
    Game.Seconds(5);
    // Switched on only for the ten seconds that count. The five seconds before them let animations
    // run out, and their pictures stay out of the difference.
    Game.DrawsEveryFrame = true;
    int before = engine.PicturesDrawn;
    Game.Seconds(10);
    Game.DrawsEveryFrame = false;
    return engine.PicturesDrawn - before;
  }

  Play Game{Arguments({"drive", "--size", "270x480"})};
};

std::vector<std::string> Games() {
  std::vector<std::string> names;
  for (auto& game : AllGameFacts()) names.emplace_back(game.Name);
  return names;
}

}

TEST_F(RestTest, HomeDrawsNothingWhenLeftAlone) {
  Do("home");
  EXPECT_EQ(IdlePictures(), 0);
}

TEST_F(RestTest, AClockMovesSmoothlyAndStandsStillUnderAQuestion) {
  Do("home");
  Do("open rungle hard");
  EXPECT_NEAR(IdlePictures(), 100, 1);  // a tenth of 100 seconds, in steps of a thousandth
  Do("tap Back");
  Do("tap GiveUp");
  Do("see Ok");
  EXPECT_EQ(IdlePictures(), 0);
}

TEST_P(RestTest, TheBoardDrawsNothingWhenLeftAloneAndNoFrameWaitsForTheDisk) {
  Do("home");
  // Read once the home page is up, so flushes during the start don't count. From here to the
  // return home, this thread may add none.
  int flushes = FlushesOfThisThread();
  Do("open " + GetParam());
  EXPECT_EQ(IdlePictures(), 0);
  Do("solve");
  Do("wait PuzzleComplete");
  Do("home");
  EXPECT_EQ(FlushesOfThisThread(), flushes);
}

INSTANTIATE_TEST_SUITE_P(Game, RestTest, ::testing::ValuesIn(Games()), [](auto& game) { return game.param; });

}
