/*
 * Checks that one shared overlay stays up while a key to it is held, and that it swallows the back
 * key meanwhile. Curtain and Below take the parts of the overlay and the screen beneath, so a test
 * can finish the appearing itself and count the back calls that get through. Further tests cover a
 * key for a single object and a canvas overlay.
 */
#include "pelto/loading/LoadingManager.h"

#include "pelto/loading/CanvasLoadingController.h"
#include "pelto/loading/LoadingKeyWithObj.h"
#include "platform/ui/Label.h"
#include "tests/pelto/scene/TestStage.h"

namespace Pelto {

namespace {

// Is there when the test says so.
class Curtain : public BaseLoadingController {
public:
  // Keeps the callback instead of calling it, so a test decides when the overlay has finished
  // appearing.
  void Show(std::function<void()> onShowComplete) override {
    Up = true;
    Shown = std::move(onShowComplete);
  }
  void Hide() override { Up = false; }

  // Starts raised, so finding it down at first proves that Init hides it.
  bool Up = true;
  std::function<void()> Shown;
};

class Below : public Component, public IBackListener {
public:
  void OnBackClick() override { Backs++; }
  int Backs = 0;
};

class LoadingManagerTest : public testing::Test, public TestStage {
protected:
  LoadingManagerTest() {
    auto& home = Running.Scenes.Persistent();
    Overlay = home.Add<Curtain>();
    Screen = home.Add<Below>();
    // Registered before the manager receives Back, so that this listener lies below it.
    Back->Register(*Screen);
    Loading = home.AddChild("").Add<LoadingManager>().Init(*Back, *Overlay);
  }

  Ref<Curtain> Overlay;
  Ref<Below> Screen;
  Ref<LoadingManager> Loading;
};

}

TEST_F(LoadingManagerTest, StaysAsLongAsAnybodyNeedsIt) {
  EXPECT_FALSE(Overlay->Up);
  auto first = Loading->Show(), second = Loading->Show();
  first->Hide();
  EXPECT_TRUE(Overlay->Up);
  EXPECT_THROW(first->Hide(), std::logic_error);
  EXPECT_THROW(Loading->Hide(first), std::logic_error);
  EXPECT_TRUE(Overlay->Up);
  second = nullptr;  // whoever forgets it lets go of it
  EXPECT_FALSE(Overlay->Up);
}

TEST_F(LoadingManagerTest, TellsEverybodyOnceWhenItIsThere) {
  std::string told;
  auto tell = [&](char who) { return [&told, who](auto&) { told += who; }; };
  auto a = Loading->Show(tell('a')), b = Loading->Show(tell('b')), c = Loading->Show(tell('c'));
  // b gives up before the overlay is there and is never told; d comes when it is there and is told
  // at once.
  b->Hide();
  EXPECT_EQ(told, "");
  Overlay->Shown();
  EXPECT_EQ(told, "ac");
  auto d = Loading->Show(tell('d'));
  EXPECT_EQ(told, "acd");
}

TEST_F(LoadingManagerTest, ShowsSomethingSmallerAlone) {
  struct Spinner : Object, ILoadingObj {
    void Show() override { Turns = true; }
    void Hide() override { Turns = false; }
    bool Turns = false;
  };
  auto spinner = std::make_shared<Spinner>();
  LoadingKeyWithObj key(*spinner);
  EXPECT_TRUE(spinner->Turns);
  EXPECT_FALSE(Overlay->Up);
  key.Hide();
  EXPECT_FALSE(spinner->Turns);
}

TEST_F(LoadingManagerTest, APlainOverlaySaysWhoPlays) {
  struct Plain : CanvasLoadingController {
    std::string GetPlayerId() const override { return "player"; }
  };
  auto& canvas = Running.Scenes.Persistent().AddChild("Canvas");
  auto& plain = canvas.Add<Plain>();
  plain.Canvas = canvas;
  plain.PlayerIdText = canvas.AddChild("Player").Add<Label>();
  plain.Hide();
  EXPECT_FALSE(canvas.IsSetActive());

  bool told = false;
  // This controller reports within the call; no frame passes before the check.
  plain.Show([&] { told = true; });
  EXPECT_TRUE(told && canvas.IsSetActive());
  EXPECT_EQ(plain.PlayerIdText->Text(), "player");
}

TEST_F(LoadingManagerTest, SwallowsTheBackKey) {
  auto first = Loading->Show(), second = Loading->Show();
  GoBack();
  first->Hide();
  GoBack();
  EXPECT_EQ(Screen->Backs, 0);
  Loading->Hide(second);
  GoBack();
  EXPECT_EQ(Screen->Backs, 1);
}

// A tap, and not again at once.
TEST_F(LoadingManagerTest, HearsTheBackKey) {
  auto press = [&](int frames) {
    Running.Input.KeyDown({Key::Escape});
    Frames(frames);
    Running.Input.KeyUp(Key::Escape);
  };
  // Two taps with 6 frames between count once, a press held for 36 frames not at all, one of 20
  // frames again.
  press(1);
  Frames(6);
  press(1);
  EXPECT_EQ(Screen->Backs, 1);
  Frames(24);
  press(36);  // held
  EXPECT_EQ(Screen->Backs, 1);
  press(20);
  EXPECT_EQ(Screen->Backs, 2);
}

}
