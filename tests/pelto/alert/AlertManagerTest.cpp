/*
 * Checks where alerts lie, which one a back press reaches and how long they live. Notice is an
 * alert without animation, and the fixture starts a plain Page that counts the back presses
 * reaching it. Alerts is the manager shared by all scenes, while a scene can also supply a manager
 * of its own.
 */
#include "pelto/alert/AlertManager.h"

#include "platform/input/HitTest.h"
#include "tests/pelto/scene/TestStage.h"

namespace Pelto {

namespace {

class Notice : public BaseAlertController {
protected:
  // Finished at once, so no frames are needed for an animation.
  Task<> InnerShow() override { return Ready(); }
  Task<> Hide() override { return Ready(); }
};

const Template<Notice> NoticeTemplate = [](Builder& ui) -> Notice& {
  return ui.Filling("Notice").Boxed("card").Add<Notice>();
};

struct PageData : ISceneData {
  std::string SceneName() const override { return "Page"; }
};

class Page : public BaseSceneOf<PageData> {
public:
  void OnBackClick() override { Backs++; }
  int Backs = 0;
};

class AlertManagerTest : public testing::Test, public TestStage {
protected:
  AlertManagerTest() {
    DefineScene("Page", Template<Page>([](Builder& ui) -> Page& { return ui.Filling("Page").Add<Page>(); }));
    Scenes->StartFirstScene(PageData()).Detach();
    Frames(5);
    Screen = Running.Scenes.Active()->FindBelow<Page>();
    // Create can only build a Notice after its template has been registered.
    Alerts->RegisterAlertControllerTemplate(NoticeTemplate);
  }
  static Node* Top() { return TopmostAt({300, 540}); }
  void ShowForASecond(Notice& notice) {  // until it can be pressed
    notice.Show().Detach();
    Frames(70);
  }

  Ref<Page> Screen;
};

}

TEST_F(AlertManagerTest, LiesAboveEverything) {
  auto& highest = Running.Scenes.Persistent().AddChild("Highest");
  // A very high sorting order, which the alerts still have to beat.
  highest.Add<Canvas>(100000);
  Builder(highest).Filling("Ground").Boxed("card");
  auto& low = Alerts->Create<Notice>();
  EXPECT_NE(Top()->Name, "Notice");  // not yet to be seen

  ShowForASecond(low);
  EXPECT_EQ(Top(), &low.Owner());
  auto& high = Alerts->CreateAboveAll<Notice>();
  ShowForASecond(high);
  auto& second = Alerts->Create<Notice>();
  ShowForASecond(second);
  // An alert made with CreateAboveAll stays on top even of one created and shown after it.
  EXPECT_EQ(Top(), &high.Owner());

  Scenes->Push(PageData());  // a screen may need an answer before it can appear
  // No frame has run since the push, so this checks the moment in which the transition begins.
  EXPECT_EQ(Top(), &high.Owner());
}

TEST_F(AlertManagerTest, GoesBackFromTheLatest) {
  std::vector<std::string> backs;
  Ref first = Alerts->Create<Notice>();
  // Its own handler replaces the usual closing, so the alert survives both presses and keeps them
  // from the one below.
  Ref second = Alerts->Create<Notice>([&](BaseAlertController&) { backs.push_back("second"); });
  GoBack();
  GoBack();
  EXPECT_EQ(backs, std::vector<std::string>({"second", "second"}));
  EXPECT_TRUE(second);

  second->HideAndDestroy().Detach();
  // Gone without a single frame, as Hide is already finished.
  EXPECT_FALSE(second);
  GoBack();
  // Without a handler of its own, the first alert is closed by the back press. The screen hears
  // one only when no alert is left.
  EXPECT_FALSE(first);
  EXPECT_EQ(Screen->Backs, 0);
  GoBack();
  EXPECT_EQ(Screen->Backs, 1);
}

TEST_F(AlertManagerTest, GoesWithItsScene) {
  // Made by the scene's own manager, so it goes when the scene is replaced, while the alert from
  // the shared manager stays.
  Ref own = Screen->GetManager<AlertManager>().Create<Notice>();
  Ref shared = Alerts->Create<Notice>();
  Scenes->Replace(PageData());
  Frames(10);
  EXPECT_FALSE(own);
  EXPECT_TRUE(shared);
}

}
