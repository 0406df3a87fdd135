/*
 * Uses a scene through IGenericSceneManager, as a widget on it would: it switches the back button,
 * opens and closes overlays, runs a routine and moves on to another scene. Transitions need frames
 * to finish, so the active helper runs five before it reads the name of the active scene.
 */
#include "mirel/widgets/scene/MirelBaseScene.h"

#include "pelto/scene/BaseOverlayScene.h"
#include "platform/frame/Wait.h"
#include "tests/LoggedExceptions.h"
#include "tests/pelto/scene/TestStage.h"

namespace Mirel {

namespace {

struct PageData : ISceneData {
  std::string SceneName() const override { return "Page"; }
};
struct Page : MirelBaseScene<PageData> {
  void PerformNativeBackClick() override { Backs++; }
  int Backs = 0;
};

// Declared ahead because DialogData names Dialog, while Dialog's base needs DialogData.
struct Dialog;
struct DialogData : IOverlaySceneData<Dialog> {
  std::string SceneName() const override { return "Dialog"; }
};
struct Dialog : BaseOverlayScene<DialogData> {};

}

// Whoever stands on a screen can do all this without knowing which one it is.
TEST(MirelBaseScene, ServesWhatStandsOnIt) {
  TestStage stage;
  DefineScene<Page>("Page", [](Builder& ui) -> Page& { return ui.Filling("Page").Add<Page>(); });
  DefineOverlay<Dialog>("Dialog", [](Builder& ui) -> Dialog& { return ui.Filling("Dialog").Add<Dialog>(); });
  stage.Scenes->StartFirstScene(PageData()).Detach();
  stage.Frames(5);
  auto& page = *stage.Running.Scenes.Active()->FindBelow<Page>();
  IGenericSceneManager& screen = page;
  auto active = [&] {
    stage.Frames(5);
    return stage.Running.Scenes.Active()->Name;
  };

  // The back press while this is off is dropped, not delayed: only the second one is counted.
  screen.DisableNativeBack();
  stage.GoBack();
  screen.EnableNativeBack();
  stage.GoBack();
  EXPECT_EQ(page.Backs, 1);

  screen.LegacyPushOverlay(DialogData());
  // Has to come before the push that is refused.
  AllowException(SceneTransitions::Refusal);
  screen.LegacyPushOverlay(DialogData());  // there is room for one at a time
  EXPECT_EQ(active(), "Dialog");
  screen.PopOverlay();
  EXPECT_EQ(active(), "Page");
  auto opening = screen.PushOverlay(DialogData());
  EXPECT_EQ(active(), "Dialog");
  EXPECT_TRUE(opening.Done());
  screen.PopOverlay();
  EXPECT_EQ(active(), "Page");

  int frames = 0;
  // Taking the lambda itself by value copies its capture into the coroutine, which outlives the
  // temporary lambda. The counter stays a reference to the local.
  screen.StartRoutine([&frames](this auto) -> Task<> {
    for (;; frames++) co_await NextFrame();
  }());
  screen.PushScene(PageData());
  EXPECT_EQ(active(), "Page");
  // Both scenes are named Page, so the name cannot tell them apart; the counter standing still
  // shows that the old scene's routine has ended.
  int before = frames;
  stage.Frames(5);
  EXPECT_EQ(frames, before) << "it went on without its screen";
}

}
