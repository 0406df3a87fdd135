/*
 * Runs the reward overlay and its inner view on a test stage and lets time pass between the steps.
 * The callbacks count their calls, so the tests see which ones run and when. Both widgets are set
 * up twice on the same instance, which has to serve one reward after another.
 */
#include "mirel/play/completion/ExpOverlayController.h"
#include "mirel/play/completion/ExpUpdateModalView.h"
#include "tests/mirel/widgets/WidgetStage.h"

namespace Mirel::Play {

using ExpOverlay = WidgetStage;

TEST_F(ExpOverlay, OpensForEachReward) {
  auto& overlay = ExpOverlayController::Add(Page);
  int collected = 0, closed = 0;
  auto tap = [&](std::string_view name) {
    Wait(0.5f);
    for (auto* button : overlay.Owner().FindAllBelow<ButtonController>())
      if (button->Owner().Name == name) button->InnerButton().Click();
    Wait(3);
  };
  for (int reward = 1; reward <= 2; reward++) {
    // The double button ends in OnDoubleFinished and not in OnCollected, so after both rounds
    // closed is 2 and collected 1.
    overlay.Init({.Type = PuzzleType::Permuto,
                  .ExpValue = 10,
                  .OnDoubleButtonClick = [&] { overlay.OnDoubleFinished(20, {}); },
                  .OnCollected = [&] { collected++; },
                  .OnClosing = [&] { closed++; }});
    tap(reward == 1 ? "Double" : "Collect");
    EXPECT_EQ(closed, reward);
    EXPECT_FALSE(overlay.Owner().IsActive());
  }
  EXPECT_EQ(collected, 1);
}

TEST_F(ExpOverlay, TheViewCanLeaveByItself) {
  auto& view = ExpUpdateModalView::Add(Page);
  int started = 0, completed = 0;
  auto init = [&](bool skipTouch) { view.Init([&] { started++; }, [&] { completed++; }, skipTouch); };
  init(/*skipTouch=*/true);
  Wait(5);
  EXPECT_EQ(started, 0);
  EXPECT_EQ(completed, 1);

  init(/*skipTouch=*/false);
  Wait(5);
  EXPECT_EQ(completed, 1);
  view.PlayOutro(/*rewardedWatched=*/true);
  // The outro is timed: started runs between 1 and 1.3 seconds after it begins, completed by 2.3.
  Wait(1);
  EXPECT_EQ(started, 0) << "the doubled reward can still be read";
  Wait(0.3f);
  EXPECT_EQ(started, 1);
  EXPECT_EQ(completed, 1) << "the screen below goes on while the panel closes";
  Wait(1);
  EXPECT_EQ(completed, 2);
}

}
