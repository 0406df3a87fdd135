/*
 * Drives a hidden window frame by frame and reads back its middle pixel, to check pictures taken
 * of nodes and material layers that alter a node's look. The fixture puts a camera with a white
 * ground over one canvas; the tests hang tiles there, let frames pass and compare colours.
 * RenderSprite hands back a task, so a test runs frames first and takes the picture afterwards.
 */
#include "pelto/design/DesignSystemManager.h"
#include "pelto/effects/GlintraMaterialLayer.h"
#include "pelto/effects/UiToSprite.h"
#include "platform/frame/Engine.h"
#include "platform/input/HitTest.h"
#include "platform/motion/Animate.h"
#include "platform/scene/Camera.h"
#include "platform/scene/Canvas.h"
#include "platform/ui/Box.h"

namespace Pelto {

namespace {

constexpr Color Red{1, 0, 0}, Teal{0, 0.5f, 0.5f};

// A white window, a pixel to a unit.
struct PicturesTest : testing::Test {
  // Comes first because Canvas is initialised from its tree, and members are built in the order
  // they are declared.
  Engine Running{Screen::Open({.Width = 600, .Height = 1080, .Hidden = true})};
  DesignSystemManager Design{ASSETS "/design"};
  Node& Canvas = Running.Tree.Root().AddChild("Canvas");

  PicturesTest() {
    Running.Tree.Root().AddChild("Camera").Add<Camera>().Ground = Color::White;
    Canvas.Add<Platform::Canvas>();
  }

  static Box& Tile(Node& parent, Vec2 size, const Color& fill) {
    auto& tile = parent.AddChild("Tile");
    tile.Place.SetSize(size);
    return tile.Add<Box>(BoxStyle{.Fill = fill});
  }

  Color Middle() { return Running.Screen->Read().ColorAt(300, 540); }
  // What the middle of the window shows when the picture lies there.
  Color MiddleOf(const Sprite::Ref& picture) {
    Running.Pen->Begin(Color::White);
    Running.Pen->Picture({}, {200, 440, 200, 200}, *picture);
    Running.Pen->End();
    return Middle();
  }
};

}

// Boards colour their tiles by and by. A result that is shown as a picture must have all its colours.
TEST_F(PicturesTest, AreTakenWhenEverythingHasArrived) {
  std::vector<Sprite::Ref> taken;
  // Taking the closure by value copies its captures into the coroutine, so they outlast the lambda
  // object.
  auto take = [&](this auto, Ref<Node> home) -> Task<> {
    for (Color color : {Red, Teal})
      taken.push_back(co_await RenderSprite(home, {100, 100}, [color](Builder ui) {
        auto& tile = Tile(ui.Here, {100, 100}, Color::White);
        // The colour is complete after 0.5 + 0.2 s, yet the test lets only 5 × 0.016 = 0.08 s
        // pass: the rendering must carry the animation to its end itself.
        Animate(tile).Color(color, 0.2f).After(0.5f);
        // This one never ends, so waiting until no animation is left would hang.
        Animate(tile.Owner()).Rotation(360, 1).Loop();
      }));
  };
  auto both = take(Canvas);
  for (int i = 0; i < 5; i++) {
    Running.Frame(0.016f);
    EXPECT_EQ(Middle(), Color::White) << "nobody sees how it is made";
  }
  ASSERT_TRUE(both.Done());
  EXPECT_EQ(MiddleOf(taken[0]).Hex(), Red.Hex());
  EXPECT_EQ(MiddleOf(taken[1]).Hex(), Teal.Hex());
  EXPECT_TRUE(Canvas.Children().empty());
}

TEST_F(PicturesTest, LeaveTheAnimationsOfAShownNodeRunning) {
  auto& tile = Tile(Canvas, {100, 100}, Red).Owner();
  Animate(tile).Rotation(90, 10);
  auto picture = RenderSprite(tile);
  Running.Frame(0.016f);
  ASSERT_TRUE(picture.Done());
  EXPECT_LT(tile.Place.Rotation(), 10);
}

TEST_F(PicturesTest, HaveTheSizeOfTheThing) {
  auto& tile = Tile(Canvas, {240, 100}, Red).Owner();
  // Margins widen the picture, the divisor shrinks it, fractions are dropped and no side falls
  // below 1: (240 + 3) / 5 gives 48, 240 + 10 + 30 gives 280, 240 / 1000 gives 1. Blur adds
  // nothing.
  struct {
    RenderSettings How;
    Vec2 Size;
  } cases[] = {{{}, {240, 100}},
               {{.Margins = {3, 0, 0, 0}, .ResolutionDiv = 5}, {48, 20}},
               {{.Margins = {10, 30, 0, 0}, .Blur = 2}, {280, 100}},
               {{.ResolutionDiv = 1000}, {1, 1}}};
  for (auto& [how, size] : cases) {
    auto task = RenderSprite(tile, how);
    Running.Frame(0.016f);
    ASSERT_TRUE(task.Done());
    EXPECT_EQ(task.await_resume()->Size, size);
  }
  tile.Destroy();
  auto late = RenderSprite(tile);
  Running.Frame(0.016f);
  EXPECT_THROW(late.await_resume(), DestroyedObjectError);
}

TEST_F(PicturesTest, LayersChangeTheLookOfAPieceAndNothingElse) {
  auto& tile = Tile(Canvas, {100, 100}, Red);
  Running.Frame(0.016f);
  EXPECT_EQ(Middle(), Red);

  auto& layer = tile.Owner().Add<GlintraMaterialLayer>("ColorAdjustment");
  layer.Set("_Hue", 120.0f);
  Running.Frame(0.016f);
  Color green = Middle();
  EXPECT_TRUE(green.G > 0.9f && green.R < 0.1f) << green.Hex();
  EXPECT_EQ(TopmostAt({300, 540}), &tile.Owner());

  // SetColor tints the fill and does not replace it: black gives black, and white further down
  // brings the red back.
  tile.SetColor({0, 0, 0});
  Running.Frame(0.016f);
  EXPECT_EQ(Middle(), Color::Black) << "what changes below shows at once";

  int drawn = Running.PicturesDrawn;
  for (int i = 0; i < 5; i++) Running.Frame(0.016f);
  EXPECT_EQ(Running.PicturesDrawn, drawn) << "a layer that rests draws no frame";
  layer.Destroy();
  tile.SetColor(Color::White);
  Running.Frame(0.016f);
  EXPECT_EQ(Middle(), Red);

  // The effect lasts 0.1 s: after 4 frames, 0.064 s, it is under way; after 12, 0.192 s, it must
  // be gone.
  PlayEffect(tile.Owner(), "ColorAdjustment", "_Brightness", -1, 0.1f);
  for (int i = 0; i < 4; i++) Running.Frame(0.016f);
  EXPECT_LT(Middle().R, 0.9f);
  for (int i = 0; i < 8; i++) Running.Frame(0.016f);
  EXPECT_EQ(Middle(), Red) << "it has passed";
}

TEST_F(PicturesTest, LayersFollowTheirContentAsOftenAsTold) {
  using Mode = GlintraMaterialLayer::UpdateMode;
  // At 10 refreshes a second the sixth frame ends at 0.096 s, just too early, so the change shows
  // in the seventh.
  struct {
    Mode When;
    int Frames;  // until a change shows; 0 is never
  } cases[] = {{Mode::OnLateUpdate, 1}, {Mode::UpdateSkipFrame, 3}, {Mode::FixedFramerate, 7}, {Mode::OnStart, 0}};
  for (auto [when, frames] : cases) {
    auto& tile = Tile(Canvas, {100, 100}, Red);
    auto& layer = tile.Owner().Add<GlintraMaterialLayer>(
        "ColorAdjustment", GlintraMaterialLayer::Options{.Mode = when, .Fps = 10, .FrameSkip = 3});
    Running.Frame(0.016f);
    // With the frame above this makes three, a whole skip cycle, so the change has the full three
    // frames to wait.
    if (when == Mode::UpdateSkipFrame) Running.Frame(0.016f), Running.Frame(0.016f);
    tile.SetStyle({.Fill = Color::Black});
    int needed = 0;
    for (int i = 1; i < 20 && !needed; i++) {
      Running.Frame(0.016f);
      if (Middle() == Color::Black) needed = i;
    }
    EXPECT_EQ(needed, frames) << int(when);
    // Asks for a refresh out of turn, which has to work in OnStart mode too.
    layer.PreRenderUpdate();
    Running.Frame(0.016f);
    EXPECT_EQ(Middle(), Color::Black) << int(when);
    tile.Owner().Destroy();
  }
}

}
