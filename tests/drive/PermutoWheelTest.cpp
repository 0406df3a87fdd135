/*
 * Slides the mouse over the letters of an answer and lets go outside the window, once with a pause
 * in between and once without. Only the slide without a pause may fill the board.
 */
#include "drive/Play.h"
#include "platform/frame/Engine.h"

namespace Drive {

TEST(PermutoWheel, APauseDropsTheWordAndLeavingTheWindowDoesNot) {
  Play game{Arguments({"drive", "--content", "tests/drive/content", "--size", "270x480"})};
  ASSERT_TRUE(game.Do("open permuto"));
  auto& input = Engine::Current().Input;
  constexpr Vec2 Outside{-40, -40};
  auto slideOverAnswer = [&] {
    input.Press(0, PointerDevice::Mouse, game.Aim("Wheel/R"));
    for (auto* letter : {"Wheel/O", "Wheel/T"}) input.Move(0, PointerDevice::Mouse, game.Aim(letter));
    input.Move(0, PointerDevice::Mouse, Outside);
    EXPECT_TRUE(game.Do("see Chip#3"));
  };

  slideOverAnswer();
  // The button is still held during the pause, so the later release must not hand in the dropped
  // word.
  for (auto* step : {"pause", "resume", "gone Chip"}) EXPECT_TRUE(game.Do(step)) << step;
  input.Release(0, PointerDevice::Mouse, Outside);
  game.Seconds(2);
  EXPECT_TRUE(game.Do("gone Filled"));

  slideOverAnswer();
  input.Release(0, PointerDevice::Mouse, Outside);
  EXPECT_TRUE(game.Do("see Filled#3"));
}

}
