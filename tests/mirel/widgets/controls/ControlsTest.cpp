/*
 * Puts small widgets on a test page, acts on them, lets time pass with Wait and checks what the
 * user would see or what the callbacks heard. Each test builds its own control on Page, so no test
 * relies on another. Many of the checks are about timing: which of two clicks counts, when a
 * switch has come to rest, when a toast goes.
 */
#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/controls/FeedbackController.h"
#include "mirel/widgets/controls/GridLayoutGroupCustom.h"
#include "mirel/widgets/controls/LevelBarVfx.h"
#include "mirel/widgets/controls/ObjectPoolingController.h"
#include "mirel/widgets/controls/SelectableScrollerController.h"
#include "mirel/widgets/controls/SlidingToggle.h"
#include "mirel/widgets/controls/Verbatim.h"
#include "mirel/widgets/loading/LoadingIconController.h"
#include "pelto/ui/ProgressBar.h"
#include "pelto/ui/TextController.h"
#include "tests/mirel/widgets/WidgetStage.h"

namespace Mirel {

using Controls = WidgetStage;

// Clicks 0.05 s apart count once and clicks 0.15 s apart count twice. With SetSingleClick the
// second one is dropped even after 0.15 s. Going inactive in between makes the button ready at
// once, so two clicks with no pause both count.
TEST_F(Controls, AButtonCountsQuickClicksAsOne) {
  struct {
    float Pause;
    bool SingleClick, HiddenBetween;
    int Calls;
  } cases[] = {{0.05f, false, false, 1}, {0.15f, false, false, 2}, {0.15f, true, false, 1}, {0, false, true, 2}};
  for (auto [pause, singleClick, hiddenBetween, expected] : cases) {
    auto& button = Clickable("Ok", Page.Button("Primary", "Ok"));
    int calls = 0;
    auto count = [&] { calls++; };
    singleClick ? button.SetSingleClick(count) : button.SetClick(count);

    button.InnerButton().Click();
    Wait(pause);
    // Only the last case really goes off and on here; for the others both calls pass true.
    button.SetActive(!hiddenBetween);
    button.SetActive(true);
    button.InnerButton().Click();
    EXPECT_EQ(calls, expected) << pause;
  }
}

TEST_F(Controls, AButtonTakesASecondActionOnlyByForce) {
  auto& button = Clickable("Ok", Page.Button("Primary", "Ok"));
  std::string done;
  button.SetClick([&] {
    button.SetClick([&] { done += "second"; }, true);
    // The action uses its captures after it has been replaced, so the button has to keep the
    // running action alive until it returns.
    done += "first ";
  });
  // Without the force flag a second SetClick throws instead of silently replacing the first
  // action.
  EXPECT_THROW(button.SetClick([] {}), std::logic_error);
  button.ForceClick();
  button.ForceClick();
  EXPECT_EQ(done, "first second");
}

TEST_F(Controls, AButtonCanGainAndLoseActions) {
  auto& button = Clickable("Ok", Page.Button("Primary", "Ok"));
  std::string done;
  button.AddClickAction([&] { done += "first "; });
  button.AddClickAction([&] { done += "second"; });
  button.ForceClick();
  // This drops both actions, so the ForceClick after it adds nothing to the text.
  button.RemoveClickAction();
  button.ForceClick();
  EXPECT_EQ(done, "first second");

  button.SetActive(false);
  // The button is inactive, so this request is ignored and not kept for later: the inner button is
  // still interactable.
  button.SetInteractableIfActiveInHierarchy(false);
  EXPECT_TRUE(button.InnerButton().Interactable());
  button.SetActive(true);
  button.SetInteractableIfActiveInHierarchy(false);
  EXPECT_FALSE(button.InnerButton().Interactable());
}

TEST_F(Controls, AnIconTurnsWhileSomethingLoads) {
  auto& icon = Page.Icon("retry", 40).Owner();
  auto& loading = icon.Add<Loading::LoadingIconController>(icon);
  loading.StartSpin();
  Wait(0.5f);
  loading.StopSpin();
  Wait(0.5f);
  // Half a second of turning gives about 100 degrees, with some tolerance for frame steps. The
  // half second after StopSpin must add nothing.
  EXPECT_NEAR(icon.Place.Rotation(), 100, 4);
}

// Three columns leave two gaps of 10. A width of 260 gives (260 - 20) / 3 = 80, 500 gives 160,
// which is cut to the maximum of 100, and 110 gives 30, which is raised to the minimum of 50.
TEST_F(Controls, AGridFitsItsCellsToItsWidthAndCentresItsLastRow) {
  struct {
    float Width, Cell;
  } cases[] = {{260, 80}, {500, 100}, {110, 50}};
  for (auto [width, cell] : cases) {
    auto grid = Page.Pinned("Grid", {}, {width, 400});
    grid.Add<GridLayoutGroupCustom>(
        GridLayoutGroupCustom::Options{.Columns = 3, .MinSize = 50, .MaxSize = 100, .Spacing = {10, 20}});
    std::vector<Node*> cells;
    for (int i = 0; i < 4; i++) cells.push_back(&grid.Child("Cell").Here);
    Wait(0.1f);

    EXPECT_EQ(cells[3]->Place.Size(), Vec2(cell, cell)) << width;
    // The fourth cell is alone in its row. Centred, it lies straight below the middle cell of the
    // first row, one cell and the gap of 20 lower.
    EXPECT_EQ(cells[1]->Place.AnchoredPosition() - cells[3]->Place.AnchoredPosition(), Vec2(0, cell + 20)) << width;
  }
}

TEST_F(Controls, APoolReusesWhatWasRemoved) {
  Template<ProgressBar> bar = [](Builder& ui) -> ProgressBar& { return ui.Progress("xp", 0, {}); };
  ObjectPoolingController<ProgressBar> pool(Page.Here);
  auto& first = pool.Add(bar);
  auto& second = pool.Add(bar);
  pool.Remove(first);
  EXPECT_FALSE(first.Owner().IsActive());
  // The removed bar comes back as the same object but at the end of the order, so index 0 is now
  // the second bar.
  EXPECT_EQ(&pool.Add(bar), &first);
  EXPECT_EQ(&pool.GetElement(0), &second);

  pool.Clear();
  EXPECT_EQ(pool.Last(), nullptr);
  // Two of these are the cleared bars and one is new, which is why the page ends with three
  // children and not five.
  for (int i = 0; i < 3; i++) EXPECT_TRUE(pool.Add(bar).Owner().IsActive());
  EXPECT_EQ(Page.Here.Children().size(), 3u);
}

// Set tells nothing. From on, one tap rests at off and is told. Two quick taps end at off again,
// so nothing is told. Three end at on, which is told.
TEST_F(Controls, ASwitchTellsOnlyWhereItComesToRest) {
  auto& toggle = SlidingToggle::Add(Page, "Sound");
  std::vector<bool> told;
  toggle.OnValueChanged.Subscribe([&](bool on) { told.push_back(on); });
  toggle.Set(true);
  for (int taps : {1, 2, 3}) {
    for (int i = 0; i < taps; i++) {
      toggle.ImpersonatePointerClick();
      Wait(0.05f);
    }
    Wait(0.3f);
  }
  EXPECT_EQ(told, (std::vector{false, true}));
}

TEST_F(Controls, ANewToastOutlastsTheTimeOfTheOldOne) {
  auto& toast = FeedbackController::Add(Page);
  auto& bubble = *toast.Owner().Children().front();
  toast.ShowFeedback("First", 1, FeedbackViewColor::Red);
  toast.ShowFeedback("Second", FeedbackViewColor::Green);
  // Two seconds outlast the first toast's one second, so its timer must not hide the second toast.
  Wait(2);
  EXPECT_TRUE(bubble.IsActive());
  toast.ShowFeedback("Third", 1, FeedbackViewColor::Red);
  Wait(1.1f);
  EXPECT_FALSE(bubble.IsActive());
}

TEST_F(Controls, ALevelBarPlaysItsStepsInTurnUntilItIsSkipped) {
  auto& bar = Page.Progress("xp", 0, {});
  auto& vfx = bar.Owner().Add<LevelBarVfx>();
  std::string done;
  vfx.Setup([&] { done += "all"; });
  vfx.GainXp(0.2f, 1, [&] { done += "full "; });
  vfx.GainXp(0, 0.4f);
  // Steps only queue up until Play, however long one waits.
  Wait(1.5f);
  EXPECT_EQ(done, "");

  vfx.Play();
  Wait(2.1f);
  EXPECT_EQ(done, "full all");
  EXPECT_FLOAT_EQ(bar.Value(), 0.4f);

  vfx.Skip();
  vfx.GainXp(0.4f, 0.9f);
  Wait(1.1f);
  // A step added after Skip, with no new Play, leaves the bar at 0.4.
  EXPECT_FLOAT_EQ(bar.Value(), 0.4f);
}

TEST_F(Controls, AListHasOneChoiceUnlessItIsEmpty) {
  auto& list = SelectableScrollerController::Add(Page, {.Height = 100});
  // Index 7 lies outside the three entries, so the choice falls back to the first.
  list.Init({"a", "b", "c"}, 7);
  EXPECT_EQ(list.SelectedIndex(), 0);
  list.Owner().Children().back()->Find<Toggle>()->Click({});
  EXPECT_EQ(list.SelectedIndex(), 2);
  list.Init({}, 0);
  Frames(2);
  EXPECT_EQ(list.SelectedIndex(), std::nullopt);
}

TEST_F(Controls, ANameInsideMarkupIsShownAsItStands) {
  auto& label = Page.Text("body", "");
  for (std::string name : {"Ann", "<size=900>Ann", "</noparse><br>", "<<b>>", "Ann<", "\uFFFC"}) {
    label.SetText("<b>" + Verbatim(name) + "</b>!");
    // The label shows the name's characters and the final "!", without the bold tags. Code points
    // are counted because the last name is one character but three bytes in UTF-8.
    EXPECT_EQ(label.Lines().Characters().size(), ToCodePoints(name).size() + 1) << name;
  }
}

}
