/*
 * Opens modal dialogs as overlays above a plain scene and checks how they are answered, closed and
 * stacked. The fixture registers the scenes, starts Opener and keeps it as Screen; Open pushes a
 * dialog from Screen or from another dialog's scene. Answers gathers what the callbacks say, while
 * Opener's Answer reads the result that the last overlay handed back.
 */
#include "mirel/widgets/Register.h"
#include "mirel/widgets/dialogs/BasicModalController.h"
#include "mirel/widgets/dialogs/QuitGame.h"
#include "mirel/widgets/scene/MirelBaseScene.h"
#include "tests/mirel/widgets/WidgetStage.h"

namespace Mirel::Dialogs {

namespace {

struct OpenerData : ISceneData {
  std::string SceneName() const override { return "Opener"; }
};

struct Opener : MirelBaseScene<OpenerData> {
  auto Answer() const { return TryGetOverlaySceneDataResult<LegacyModalSceneDataResult>(); }
};

struct DialogOverlay : WidgetStage {
  // The scenes must be registered before the first one starts. The start is detached, so a few
  // frames have to run before the opener can be found.
  DialogOverlay() {
    Widgets::RegisterScenes();
    DefineScene<Opener>("Opener", [](Builder& ui) -> Opener& { return ui.Filling("Opener").Add<Opener>(); });
    Scenes->StartFirstScene(OpenerData()).Detach();
    Frames(5);
    Screen = Running.Scenes.Active()->FindBelow<Opener>();
  }

  // Waits until the dialog has opened. The returned Ref turns empty once the dialog is destroyed,
  // and tests use that to see whether it has closed.
  Ref<BasicModalController> Open(IGenericSceneManager& from, LegacyModalSceneData data = Notice()) {
    from.LegacyPushOverlay(std::move(data));
    Wait(0.5f);
    return Running.Scenes.Active()->FindBelow<BasicModalController>();
  }
  static LegacyModalSceneData Notice() {
    return {"Notice", BasicModalTemplate, [](BasicModalController& dialog) { dialog.Init({.Title = "Notice"}); }};
  }
  LegacyModalSceneData Question(bool destructive = false) {
    // Both lambdas copy what they need, since they run long after Question has returned.
    auto note = [this](std::string answer) { return [=, this] { Answers += answer; }; };
    auto setUp = [=](BasicModalController& dialog) {
      dialog.Ask({.Title = "Sure?", .Cancel = {TextKey::cancel_label}, .Destructive = destructive}, note("yes "),
                 note("no "));
    };
    return {"Question", BasicModalTemplate, setUp};
  }
  void PressEnter() {
    Running.Input.KeyDown({Key::Enter});
    Wait(0.5f);
  }
  void TapBeside(BaseLegacyModal& dialog) {
    dialog.Scene->CanvasBackgroundImage->Find<Button>()->Click();
    Wait(0.5f);
  }

  Opener* Screen;
  std::string Answers;
};

}

TEST_F(DialogOverlay, AnswersOnceWhenItIsGone) {
  auto dialog = Open(*Screen);
  auto exit = dialog->Scene->WaitForExit();
  // The callback must run only after the dialog's scene has stopped being active. Of two CloseThen
  // calls the first one counts and the second is dropped.
  dialog->CloseThen([&] { Answers += dialog->Scene->ActiveScene() ? "too early" : "first"; });
  dialog->CloseThen([&] { Answers += "second"; });
  GoBack();
  EXPECT_EQ(Answers, "first");
  EXPECT_TRUE(exit.Done());
  EXPECT_TRUE(Screen->ActiveScene());
}

TEST_F(DialogOverlay, IsAnsweredByKeysAndByAPressBesideIt) {
  Open(*Screen, Question());
  PressEnter();
  Open(*Screen, Question());
  GoBack();
  TapBeside(*Open(*Screen, Question()));
  EXPECT_EQ(Answers, "yes no no ");

  // Enter must not confirm a destructive question, so the dialog is still there afterwards.
  auto question = Open(*Screen, Question(/*destructive=*/true));
  PressEnter();
  EXPECT_TRUE(question);
}

TEST_F(DialogOverlay, HearsNoKeyWhileItOpensOrLiesBelowAnother) {
  Screen->LegacyPushOverlay(Question());
  // After 0.1 s the dialog is still opening, so this Enter is lost and not saved up.
  Wait(0.1f);
  PressEnter();
  EXPECT_EQ(Answers, "");

  auto question = Running.Scenes.Active()->FindBelow<BasicModalController>();
  Open(*question->Scene);
  PressEnter();  // closes the notice
  EXPECT_EQ(Answers, "");
  PressEnter();
  EXPECT_EQ(Answers, "yes ");
}

TEST_F(DialogOverlay, OnlyASecondBackQuitsTheGame) {
  TapBeside(*Open(*Screen, QuitGame()));
  // A tap beside the dialog means staying in the game; a back press while it is open means
  // leaving.
  EXPECT_FALSE(Screen->Answer()->ShouldPopScene);
  Open(*Screen, QuitGame());
  GoBack();
  EXPECT_TRUE(Screen->Answer()->ShouldPopScene);
}

TEST_F(DialogOverlay, AChildCanCloseItsParent) {
  for (bool forward : {false, true}) {
    auto parent = Open(*Screen);
    parent->ShouldForwardClose = forward;
    // A plain Close of the child leaves its parent open.
    Open(*parent->Scene)->Close();
    Wait(1);
    ASSERT_TRUE(parent);

    // A result of true also closes the parent, which passes it on to the screen only if
    // ShouldForwardClose is set.
    Open(*parent->Scene)->Scene->CloseScene(LegacyModalSceneDataResult(true));
    Wait(1);
    EXPECT_FALSE(parent);
    EXPECT_EQ(Screen->Answer()->ShouldPopScene, forward);
  }
}

TEST_F(DialogOverlay, AParentThatClosesWaitsForItsChild) {
  auto parent = Open(*Screen);
  auto child = Open(*parent->Scene);
  parent->Close();
  Wait(1);
  // The parent was told to close but must not take its open child along. Once the child closes,
  // both go and the screen is active again.
  ASSERT_TRUE(child);

  child->Close();
  Wait(1);
  EXPECT_TRUE(Screen->ActiveScene());
}

}
