/*
 * Loads pictures from a local server into an image and checks what is shown, when loading starts
 * and what happens when it fails. Load points the picture at an address and hands it to the
 * loader, which works as World's frames are run. The server's pictures differ in width, so the
 * sprite's width tells which one arrived.
 */
#include "mirel/widgets/images/LazyImageController.h"

#include "mirel/services/images/MirelImageFetcherService.h"
#include "pelto/cache/FileCacheService.h"
#include "platform/draw/Pixels.h"
#include "platform/scene/Camera.h"
#include "tests/pelto/service/ServiceWorld.h"
#include "tests/platform/net/LoopbackServer.h"

namespace Mirel::Images {

namespace {

// Answers every request with the one fetcher, whatever type is asked for, so nothing on the page
// may look for another service.
struct Application : Component, IServiceProvider {
  explicit Application(IService& fetcher) : Fetcher(fetcher) {}
  IService& FindService(const std::type_info&) const override { return Fetcher; }
  IService& Fetcher;
};

// A page with one picture, and a server with pictures that are told apart by their width.
struct LazyImageTest : testing::Test {
  LazyImageTest() {
    World.Wait(World.Add<FileCacheService>().Init());
    World.Add<ImageFetcherService>();
    Page.Add<Application>(Fetcher);
    Page.AddChild("Camera").Add<Camera>();
    auto& node = Page.AddChild("Picture");
    Image = node.Add<Platform::Image>();
    Picture = node.Add<LazyImageController>();
    Picture->Image = Image;
    Picture->DefaultNoConnectionImage = Fallback;
    for (int width : {20, 30}) Serve(width);
    Server.On("/missing", {"HTTP/1.1 404 Not Found\r\nConnection: close\r\nContent-Length: 0\r\n\r\n"});
  }
  // A method of its own because ASSERT_TRUE needs a function that returns void and cannot stand in
  // a constructor. Both pictures use the same file name, so each is read back before the next is
  // written.
  void Serve(int width) {
    auto file = World.Folder / "served.png";
    ASSERT_TRUE(Pixels(width, 20, {255, 0, 0, 255}).Save(file));
    std::ostringstream png;
    png << std::ifstream(file, std::ios::binary).rdbuf();
    Server.On(fmt::format("/{}", width),
              {fmt::format("HTTP/1.1 200 OK\r\nConnection: close\r\nContent-Length: {}\r\n\r\n{}", png.str().size(),
                           png.str())});
  }
  void Load(const std::string& path, bool selfDestruct = false) {
    Loader.LoadImage(Picture->Init(Server.Url(path), selfDestruct));
  }
  void Seconds(float seconds) {
    for (; seconds > 0; seconds -= 0.05f) World.Running.Frame(0.05f);
  }
  // The image is switched off while a new picture loads, so its being enabled marks the end, with
  // success or with the fallback.
  void WaitUntilShown() {
    while (!Image->IsEnabled()) World.Running.Frame(0.05f);
  }

  // The order matters: Fetcher, Page and Loader are initialized from World, and members are
  // destroyed in reverse, so World outlives them.
  LoopbackServer Server;
  ServiceWorld World;
  MirelImageFetcherService& Fetcher = World.Add<MirelImageFetcherService>();
  Node& Page = World.Running.Scenes.Persistent();
  LazyImageLoader& Loader = Page.Add<LazyImageLoader>();
  Ref<Platform::Image> Image;
  Ref<LazyImageController> Picture;
  const Sprite::Ref Fallback = std::make_shared<Sprite>("fallback", Vec2{16, 16}, nullptr);
};

}

TEST_F(LazyImageTest, ShowsWhatItWasAskedForLast) {
  // This first request is overtaken by the next and must not show its picture.
  Picture->Init(Server.Url("/20"), false).CheckLoadImage();
  Load("/30");
  WaitUntilShown();
  EXPECT_EQ(Image->GetSprite()->Size.X, 30);

  // Asking again for the picture already shown keeps it on, while a different address hides it at
  // once.
  Load("/30");
  EXPECT_TRUE(Image->IsEnabled());
  Load("/20", true);
  EXPECT_FALSE(Image->IsEnabled());
  WaitUntilShown();
  EXPECT_EQ(Image->GetSprite()->Size.X, 20);
  // With selfDestruct the controller goes after a successful load and leaves the image behind.
  EXPECT_FALSE(Picture);
}

TEST_F(LazyImageTest, WaitsUntilItCanBeSeen) {
  Picture->LoadingGhost = Page.AddChild("Ghost");
  Picture->LoadingGhost->SetActive(false);
  // Moves the picture out of the camera's view. Until it returns, neither the ghost nor a request
  // may appear.
  Picture->Place().SetPosition({0, -20});
  Load("/20");
  Seconds(2);
  EXPECT_FALSE(Picture->LoadingGhost->IsActive() || Picture->IsLoaded());
  Picture->Place().SetPosition({0, 0});
  WaitUntilShown();
  EXPECT_EQ(Server.Heard().size(), 1u);
}

TEST_F(LazyImageTest, GivesUpInTheEndAndCanBeUsedAgain) {
  Load("/missing", true);
  WaitUntilShown();
  // Six requests are made before the loader gives up and shows the fallback.
  EXPECT_EQ(Server.Heard().size(), 6u);
  EXPECT_EQ(Image->GetSprite(), Fallback);
  Seconds(1);
  EXPECT_EQ(World.Running.Idle(), -1);  // the loader has stopped

  // Although selfDestruct was set, a failed load keeps the controller, so it can be given a new
  // address.
  ASSERT_TRUE(Picture);
  Load("/20");
  WaitUntilShown();
  EXPECT_EQ(Image->GetSprite()->Size.X, 20);
}

}
