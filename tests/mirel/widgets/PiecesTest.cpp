/*
 * Tries out small widgets and style tables one at a time on a stage that runs without a screen.
 * Most tests build a piece on Page, act on it, let frames pass with Wait and look at the nodes or
 * at a string that records the order of callbacks. Waits are chosen just before or just after the
 * moment an effect should end, so changing a duration in a widget means changing them here. The
 * tests of styles and names need no frames.
 */
#include "mirel/games/crossword/TooltipController.h"
#include "mirel/screens/home/HomePageVfx.h"
#include "mirel/screens/home/calendar/CalendarRules.h"
#include "mirel/screens/home/cards/PuzzleCardTemplate.h"
#include "mirel/screens/home/picker/ModalityButtonController.h"
#include "mirel/widgets/account/SwitchAccountVfx.h"
#include "mirel/widgets/controls/ButtonVfx.h"
#include "mirel/widgets/controls/DSColor.h"
#include "mirel/widgets/controls/DifficultyStyle.h"
#include "mirel/widgets/controls/FpsCounterController.h"
#include "mirel/widgets/controls/TextProperties.h"
#include "mirel/widgets/controls/TimerBarVfx.h"
#include "pelto/design/DsImage.h"
#include "pelto/design/DsText.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/ProgressBar.h"
#include "platform/frame/Wait.h"
#include "platform/ui/Button.h"
#include "platform/ui/CanvasGroup.h"
#include "tests/mirel/widgets/WidgetStage.h"

namespace Mirel {

using Pieces = WidgetStage;

TEST_F(Pieces, ATimerBarRunsEmpty) {
  auto& timer = TimerBarVfx::Add(Page, "brand", {.Width = 200, .Height = 20});
  EXPECT_FALSE(timer.Owner().IsActive());

  timer.ShowTimer(TimeSpan::FromSeconds(2));
  Wait(0.5f);
  // Starting again replaces the running time. The first two seconds would have been over 1.5
  // seconds from here, so a bar that is not empty after 3 shows that the new four seconds count;
  // at 4.1 it is empty.
  timer.ShowTimer(TimeSpan::FromSeconds(4));
  Wait(3);
  EXPECT_GT(timer.Find<ProgressBar>()->Value(), 0);
  Wait(1.1f);
  EXPECT_EQ(timer.Find<ProgressBar>()->Value(), 0);
}

TEST_F(Pieces, ATooltipGoesAfterThreeSecondsOrAtATap) {
  auto& tooltip = Crossword::TooltipController::Add(Page);
  tooltip.Show(TextKey::ok_label);
  // 2.9 and then 3.1 seconds lie on either side of the three-second limit.
  Wait(2.9f);
  EXPECT_TRUE(tooltip.Owner().IsActive());
  Wait(0.2f);
  EXPECT_FALSE(tooltip.Owner().IsActive());

  tooltip.Show(TextKey::ok_label);
  Wait(0.1f);
  // The tap hides the tooltip within the call, with no frame in between.
  tooltip.InnerButton().Click();
  EXPECT_FALSE(tooltip.Owner().IsActive());
}

TEST_F(Pieces, AWayToPlayWaitsForItsClickTaskAndCountsOneClickMeanwhile) {
  auto& button = Home::ModalityButtonController::Add(Page, "Regular", {"primary", "on-brand"});
  std::string done;
  button.SetClick([&] { done += "act "; });
  // Taking the closure by value keeps a copy of it in the coroutine, so its captures stay valid
  // after the call that started it has returned.
  button.SetClickTask([&](this auto) -> Task<> {
    done += "work ";
    co_await Seconds(1);
  });
  // Clicks fall at 0, 0.4 and 0.8 seconds, all within the one second of work, so two are dropped.
  // The plain action follows when the work ends, before the last wait is over.
  for (int click = 0; click < 3; click++) {
    button.ForceClick();
    Wait(0.4f);
  }
  EXPECT_EQ(done, "work act ");

  // Without a task the click action runs directly, inside the click.
  button.ClearClickTask();
  button.ForceClick();
  EXPECT_EQ(done, "work act act ");
}

TEST_F(Pieces, ATutorialCanTakeOverACard) {
  std::string done;
  auto& card = Home::AddSquareCard(Page, {.GameMode = PuzzleType::Sudoku});
  card.SetClick([&] { done += "open "; });
  card.AddOnboardingClickAction([&](Home::PuzzleCardController& tapped) {
    done += "explain ";
    // The action takes itself away while it is running. Until then it stands in for the normal
    // click, so the first click only explains and the second opens.
    tapped.ClearOnboardingClickAction();
  });
  card.ForceClick();
  card.ForceClick();
  EXPECT_EQ(done, "explain open ");
}

TEST_F(Pieces, ThereIsOneFpsCounterAtATime) {
  // Toggling does not create a counter where there is none.
  FpsCounterController::Toggle();
  EXPECT_FALSE(FpsCounterController::IsCreated());

  auto& first = FpsCounterController::Add(Page);
  // A second counter gives way to the first and destroys its node, which the reference shows by
  // turning false.
  Ref<Node> second = FpsCounterController::Add(Page).Owner();
  EXPECT_FALSE(second);
  Wait(1);
  // A full second of frames, at sixty per second, gives the counter a figure to show.
  EXPECT_EQ(first.Find<DsText>()->Text(), "FPS:\n60.00");

  FpsCounterController::Toggle();
  EXPECT_FALSE(FpsCounterController::IsShown());
}

TEST_F(Pieces, TheChosenAccountTakesTheFirstPlaceAndGivesItBack) {
  auto& vfx = Page.Filling("Accounts").Add<Account::SwitchAccountVfx>();
  // Each card gets a CanvasGroup, since the effects fade it as well as move and scale it.
  auto card = [&](float y) {
    auto built = Page.Pinned("Card", {}, {300, 100}, {0, y});
    built.Add<CanvasGroup>();
    return Ref(built.Here);
  };
  auto first = vfx.FirstAccount = card(100);
  auto second = vfx.SecondAccount = card(-100);

  // The second card moves from -100 up to the first one's 100, while the first fades out.
  vfx.SecondSelect();
  Wait(0.6f);
  EXPECT_NEAR(second->Place.AnchoredPosition().Y, 100, 0.01f);
  EXPECT_EQ(first->Find<CanvasGroup>()->Alpha(), 0);

  vfx.SwitchBackFirstAccount();
  Wait(0.6f);
  EXPECT_NEAR(second->Place.AnchoredPosition().Y, -100, 0.01f);
  // Switching back has to undo the size as well as the place.
  EXPECT_EQ(first->Place.Scale(), Vec2(1, 1));

  // The first card is already on top, so here the second one just shrinks away.
  vfx.FirstSelect();
  Wait(0.6f);
  EXPECT_EQ(second->Place.Scale(), Vec2(0, 0));
  vfx.SwitchBackSecondAccount();
  Wait(0.6f);
  EXPECT_EQ(second->Find<CanvasGroup>()->Alpha(), 1);
}

TEST_F(Pieces, AStartPageComesAndGoes) {
  auto& vfx = Page.Filling("Start").Add<Home::HomePageVfx>();
  auto place = [&](float y) { return Page.Pinned("Place", {}, {100, 100}, {0, y}); };
  vfx.Logo = place(200).Add<DsImage>("home");
  vfx.Settings = place(300).Here;
  vfx.LogoFinalPos = place(400).Here;
  vfx.ButtonFinalPos = place(-600).Here;
  // These places are where the buttons belong at rest; the effect must remember them before it
  // moves anything.
  for (float y : {0, -100, -200}) vfx.CenterButtons.emplace_back(place(y).Here);

  vfx.EnterHome();
  // Checked before any frame has run: the button has to jump to the lower position at once, or it
  // would flash in its final place.
  EXPECT_NEAR(vfx.CenterButtons[0]->Place.AnchoredPosition().Y, -600, 0.01f);
  Wait(1.3f);
  EXPECT_NEAR(vfx.CenterButtons[0]->Place.AnchoredPosition().Y, 0, 0.01f);

  bool gone = false;
  vfx.GoToGameplay([&] { gone = true; });
  Wait(1.3f);
  // The callback comes once the page has left, so the game can open without overlapping it.
  EXPECT_TRUE(gone);
  EXPECT_EQ(vfx.Logo->Alpha(), 0);
}

TEST_F(Pieces, AnUnknownNameOfAColorIsAnError) {
  // A known difficulty gives a fixed colour; the lookups after it must throw rather than fall back
  // on some default.
  EXPECT_EQ(DifficultyStyle::DifficultyToColor(DifficultyColor::VeryEasy).GetColor().Hex(), "#76C117FF");
  EXPECT_THROW(DifficultyStyle::DifficultyToColor(DifficultyColor::Unknown), std::logic_error);
  EXPECT_THROW(DSColor().GetColor(ColorName::Grass), std::logic_error);
  EXPECT_THROW(Home::GetTextKeyByMonth(13), std::logic_error);
}

TEST_F(Pieces, ATextStyleReplacesTheLastOne) {
  auto& label = Page.Add<DsText>("body", "A text");
  auto& styles = TextProperties::Default();
  struct {
    TextStyleType Type;
    float MinSize, MaxSize;
    bool Caps;
  } cases[] = {{TextStyleType::H1, 9, 48, false},
               {TextStyleType::StrongAllCaps, 21, 21, true},
               {TextStyleType::Unknown, 21, 21, true},
               {TextStyleType::FootNotes, 15, 15, false}};
  // One label goes through all styles in turn. Unknown leaves the previous style as it was, and
  // FootNotes has to take back the capitals that StrongAllCaps set.
  for (auto [type, minSize, maxSize, caps] : cases) {
    styles.SetStyle(type, label);
    EXPECT_EQ(label.Style().MinSize, minSize);
    EXPECT_EQ(label.Style().MaxSize, maxSize);
    EXPECT_EQ(label.Style().Letters == Lettering::UpperCase, caps);
  }
}

TEST_F(Pieces, AButtonShrinksWhileItIsPressed) {
  auto& button = Page.Filling("Button").Add<Button>();
  button.Owner().Add<ButtonVfx>();
  Wait(0.1f);
  // Lets time pass first and then reads the scale, so each check names how long the effect had.
  auto scaleAfter = [&](float seconds) {
    Wait(seconds);
    return button.Place().Scale().X;
  };
  auto& input = Running.Input;
  input.Press(1, PointerDevice::Touch, {5, 5});
  // 0.95 has no exact float form, so this compares with tolerance; the scale at rest must be
  // exactly 1.
  EXPECT_FLOAT_EQ(scaleAfter(0.2f), 0.95f);
  input.Release(1, PointerDevice::Touch, {5, 5});
  EXPECT_EQ(scaleAfter(0.1f), 1);

  // A button that cannot be used must not react to touch, not even by its looks.
  button.SetInteractable(false);
  input.Press(1, PointerDevice::Touch, {5, 5});
  EXPECT_EQ(scaleAfter(0.2f), 1);
}

}
