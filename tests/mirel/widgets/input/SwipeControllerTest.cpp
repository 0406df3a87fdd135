/*
 * Presses and releases a simulated finger on a strip and checks which swipes count as left or
 * right.
 */
#include "mirel/widgets/input/SwipeController.h"

#include "platform/frame/Engine.h"
#include "platform/scene/Camera.h"
#include "platform/scene/Canvas.h"

namespace Mirel {

// A third of the 1080 wide screen is 360, so 359 is too short. 0.9 s is quick enough and 1.1 s is
// not. A way of 360 by 300 still counts as sideways, 360 by 400 does not.
TEST(SwipeController, WantsAQuickSidewaysThirdOfTheScreen) {
  Engine engine;
  engine.ScreenSize = {1080, 1944};
  engine.Tree.Root().AddChild("Camera").Add<Camera>();
  auto& screen = engine.Tree.Root().AddChild("Screen");
  screen.Add<Canvas>();
  auto& strip = screen.AddChild("Strip");
  strip.Place.SetSize({600, 200});
  auto& swipe = strip.Add<SwipeController>();
  std::string heard;
  swipe.Init([&] { heard += "left"; }, [&] { heard += "right"; });

  auto perform = [&](Vec2 from, Vec2 way, double seconds) {
    engine.Input.Press(1, PointerDevice::Touch, from);
    engine.Sleep(seconds);
    engine.Input.Release(1, PointerDevice::Touch, from + way);
    // Empties the text as well, so each swipe is judged alone.
    return std::exchange(heard, "");
  };
  // The strip is 200 high around the middle of the screen, so a press at a height of 100 misses
  // it.
  Vec2 inside{540, 972}, outside{540, 100};
  struct {
    Vec2 From, Way;
    double Seconds;
    std::string Heard;
  } cases[] = {
      {inside, {-360, 0}, 0.2, "left"}, {outside, {-400, 0}, 0.2, ""}, {inside, {360, 300}, 0.9, "right"},
      {inside, {-359, 0}, 0.2, ""},     {inside, {360, 0}, 1.1, ""},   {inside, {360, 400}, 0.2, ""},
  };
  for (auto& [from, way, seconds, expected] : cases) EXPECT_EQ(perform(from, way, seconds), expected) << way.X;

  swipe.Disable();
  EXPECT_EQ(perform(inside, {-400, 0}, 0.2), "");
}

}
