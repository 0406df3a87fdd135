#include "mirel/widgets/images/LazyImageController.h"

#include "platform/frame/Engine.h"
#include "platform/scene/Camera.h"

namespace Mirel::Images {

namespace {

// A page with a picture, and a network that answers when the test says so.
class LazyImageTest : public testing::Test {
protected:
  LazyImageTest() {
    auto& scene = Running.Scenes.Persistent();
    scene.AddChild("Camera").Add<Camera>();
    Loader = &scene.Add<LazyImageLoader>();
    auto& node = scene.AddChild("Picture");
    Image = node.Add<Platform::Image>();
    Picture = node.Add<LazyImageController>();
    Picture->Image = Image;
    Picture->DefaultNoConnectionImage = Fallback;
  }
  void Load(std::string url, bool selfDestruct = false) {
    auto fetch = [this](std::string wanted) {
      Asked.push_back(wanted);
      return Answers.emplace_back().Wait();
    };
    Loader->LoadImage(Picture->Init(fetch, url, selfDestruct));
    Seconds(0.7f);
  }
  void Seconds(float seconds) {
    for (; seconds > 0; seconds -= 0.05f) Running.Frame(0.05f);
  }

  Engine Running;
  LazyImageLoader* Loader;
  Ref<Platform::Image> Image;
  Ref<LazyImageController> Picture;
  const Sprite::Ref Fallback = std::make_shared<Sprite>("fallback", Vec2{20, 20}, nullptr);
  const Sprite::Ref Face = std::make_shared<Sprite>("face", Vec2{20, 20}, nullptr);
  std::vector<std::string> Asked;
  std::deque<Completion<Sprite::Ref>> Answers;
};

}

TEST_F(LazyImageTest, ShowsWhatItWasAskedForLast) {
  Load("old");
  Load("new");
  Answers[1].Complete(Face);
  Answers[0].Complete(Fallback);
  EXPECT_EQ(Image->GetSprite(), Face);

  Load("new");  // is there
  EXPECT_EQ(Asked, std::vector<std::string>({"old", "new"}));
  EXPECT_TRUE(Image->IsEnabled());
  Load("another");
  EXPECT_FALSE(Image->IsEnabled());
}

TEST_F(LazyImageTest, WaitsUntilItCanBeSeen) {
  Picture->Place().SetPosition({0, -20});
  Load("face");
  Seconds(2);
  EXPECT_TRUE(Asked.empty());
  Picture->Place().SetPosition({0, 0});
  Seconds(0.6f);
  EXPECT_EQ(Asked.size(), 1u);
}

TEST_F(LazyImageTest, GivesUpInTheEnd) {
  Load("face", true);
  for (std::size_t i = 0; i < Answers.size(); i++) {
    Answers[i].Complete(nullptr);
    Seconds(0.6f);
  }
  EXPECT_EQ(Asked.size(), 6u);
  EXPECT_EQ(Image->GetSprite(), Fallback);
  EXPECT_FALSE(Picture);
  Seconds(1);
  EXPECT_EQ(Running.Idle(), -1);  // nobody looks after pictures that are done, or gone
}

}
