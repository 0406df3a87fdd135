/*
 * Plays the game through the engine's input: finds a pixel that a press would reach, moves one
 * finger there, and runs frames so that the game can respond. Time moves on in `Frame`, by a
 * thirtieth of a second per call, however long the machine needs for it. `Aim` itself runs frames
 * until its target is in reach and rests, so its pixel is meant for a press right afterwards. Taps
 * and typed signs first check that the texts on the screen fit.
 */
#include "drive/Driver.h"

#include "drive/TextFit.h"
#include "platform/draw/Painter.h"
#include "platform/draw/Screen.h"
#include "platform/frame/Engine.h"
#include "platform/input/HitTest.h"
#include "platform/layout/Layout.h"
#include "platform/scene/Camera.h"
#include "platform/scene/Drawing.h"
#include "platform/text/Letters.h"
#include "platform/time/WallClock.h"
#include "platform/ui/ScrollView.h"

namespace Drive {

namespace {

constexpr float FrameSeconds = 1.0f / Driver::FramesPerSecond;
constexpr int Finger = 1;

std::optional<Vec2> PointOfWindow(const std::string& what) {
  Vec2 percent;
  int length = 0;
  // `length` is set only once the last percent sign has matched, so comparing it with the text's
  // length rejects "50%,10%x" as well as a plain name. Y is turned over because pixels count from
  // the bottom: on a screen of 1080x1920, "50%,10%" is the pixel (540, 1728).
  std::sscanf(what.c_str(), "%f%%,%f%%%n", &percent.X, &percent.Y, &length);
  if (length == 0 || length != std::ssize(what)) return {};
  Vec2 screen = Engine::Current().ScreenSize;
  return Vec2{screen.X * percent.X / 100, screen.Y * (1 - percent.Y / 100)};
}

// The middle of a viewport and half of its size, in pixels.
struct Window {
  explicit Window(const Node& viewport);
  Vec2 Middle, Reach;
};

Window::Window(const Node& viewport) : Middle(Finder::PixelOf(viewport)) {
  Reach = Camera::Main()->ToScreen(viewport.Place.WorldArea().Max()) - Middle;
}

}

void Driver::Frame() {
  auto& engine = Engine::Current();
  // Results are always ready in the next frame, so that all runs are the same.
  if (engine.Background.Busy()) engine.Background.Finish();
  // The wall clock moves by the length of a frame, so that it depends on the number of frames and
  // not on the machine's speed.
  WallClock::Advance(TimeSpan::FromSeconds(FrameSeconds));

  engine.Screen->Watched = DrawsEveryFrame;
  if (BeforeFrame) BeforeFrame();
  engine.Frame(FrameSeconds);
  if (AfterFrame) AfterFrame();
}

void Driver::Frames(int count) {
  while (count-- > 0) Frame();
}

bool Driver::WaitFor(const std::function<bool()>& condition, double seconds) {
  // The condition is tested before the first frame and after the last one. Half a second means up
  // to 15 frames and 16 tests, and zero seconds means one test and no frame.
  for (int left = int(seconds * FramesPerSecond); !condition(); left--) {
    if (left <= 0) return false;
    Frames(1);
  }
  return true;
}

void Driver::WaitForScene(const std::string& name) {
  if (!WaitFor([&] { return Finder::ActiveScene() == name; })) Fail("The scene is {}.", Finder::ActiveScene());
}

Vec2 Driver::Aim(const std::string& what) {
  if (auto point = PointOfWindow(what)) return *point;
  return AimAtAny([&] { return Finder::All(what); }, what);
}

Vec2 Driver::Aim(Node& node) {
  // The reference is tested again on each look, because the frames in between may destroy the
  // node. It then counts as not found.
  return AimAtAny([target = Ref(node)] { return target ? std::vector{target.Get()} : std::vector<Node*>(); },
                  node.Name);
}

Vec2 Driver::AimAtAny(const std::function<std::vector<Node*>()>& candidates, const std::string& name) {
  auto& time = Engine::Current().Time;
  if (Engine::Current().IsPaused()) Fail("The game is paused.");
  Frames(1);  // buttons ignore a tap within a tenth of a second after the last one

  std::optional<Vec2> before;
  int framesInReach = 0, framesOutOfReach = 0;
  for (double end = time.RealTime() + Patience; time.RealTime() < end; Frames(1)) {
    auto nodes = candidates();
    auto target =
        std::find_if(nodes.rbegin(), nodes.rend(), [](Node* node) { return Finder::ObstacleTo(*node).empty(); });
    if (target == nodes.rend()) {
      // A target that was out of reach has to show anew that it rests.
      before.reset();
      framesInReach = 0;
      // Scrolls at the tenth, twentieth and so on failed look, so a target that comes into reach
      // by itself soon enough is left alone.
      if (!nodes.empty() && ++framesOutOfReach % 10 == 0) ScrollTowards(*nodes.back());
      continue;
    }

    Vec2 pixel = Finder::PixelOf(**target);
    // A press on something that still moves could miss it, so two looks in a row must find it
    // within a quarter of a pixel.
    bool still = before && (pixel - *before).Length() < 0.25f;
    // What moves forever is pressed anyway, at the 61st look in a row that finds it in reach.
    bool neverRests = ++framesInReach > 2 * FramesPerSecond;
    if (still || neverRests) return pixel;
    before = pixel;
  }

  // The time is up. The nodes are looked up again, so that the message tells what is in the way
  // now.
  auto nodes = candidates();
  if (nodes.empty()) Fail("There is no \"{}\".", name);
  auto obstacle = Finder::ObstacleTo(*nodes.back());
  Fail("\"{}\" can't be pressed: {}.", name, obstacle.empty() ? "it comes and goes" : obstacle);
}

// Drags once in the outermost list that hides the node. Does nothing if that list is covered.
void Driver::ScrollTowards(const Node& node) {
  if (!Camera::Main()) return;
  std::vector<Vec2> stroke;
  // The walk goes upwards and a later list replaces an earlier one, so the outermost list that has
  // to move wins. The inner ones get their turn in later calls.
  for (auto* above = node.Parent(); above; above = above->Parent()) {
    auto* list = above->Find<ScrollView>();
    if (!list || !list->Viewport) continue;

    Window window(*list->Viewport);
    Vec2 away = Finder::PixelOf(node) - window.Middle, most = window.Reach * 0.6f;
    // With a limit of 300 pixels, a distance of 800 gives a stroke of 300, one of -800 gives -300,
    // and one of 200 gives none, as the node is near enough to the middle.
    auto excess = [](float distance, float limit) {
      return std::abs(distance) > limit ? std::copysign(limit, distance) : 0;
    };
    Vec2 way{list->Horizontal ? excess(away.X, most.X) : 0, list->Vertical ? excess(away.Y, most.Y) : 0};
    // The content follows the finger, so the finger moves away from the node to bring it closer.
    if (way.Length() > 0 && CanReach(*list->Viewport, window.Middle)) stroke = {window.Middle, window.Middle - way};
  }
  if (!stroke.empty()) DragAlong(stroke);
}

void Driver::TapAt(Vec2 pixel, double heldSeconds) {
  auto& input = Engine::Current().Input;
  FailUnlessTextsFit();
  if (BeforePress) BeforePress(pixel);
  input.Press(Finger, PointerDevice::Touch, pixel);
  // At least one frame has to run between press and release, or the game would get both in the
  // same frame.
  Frames(std::max(1, int(heldSeconds * FramesPerSecond)));
  input.Release(Finger, PointerDevice::Touch, pixel);
  Frames(1);
}

void Driver::Drag(const std::vector<std::string>& path) {
  std::vector pixels{Aim(path.at(0))};
  // Only the start is waited for. The other places must be visible already, because no frame runs
  // here and the pixels are fixed before the finger goes down.
  for (auto& what : path | std::views::drop(1)) {
    auto point = PointOfWindow(what);
    auto* node = Finder::Seen(what);
    if (!point && !node) Fail("There is no \"{}\" to be seen.", what);
    pixels.push_back(point ? *point : Finder::PixelOf(*node));
  }
  DragAlong(pixels);
}

// The finger rests before it is lifted, so that the content doesn't fly on.
void Driver::DragAlong(const std::vector<Vec2>& pixels) {
  auto& input = Engine::Current().Input;
  float stride = Engine::Current().ScreenSize.Y / 40;
  if (BeforePress) BeforePress(pixels.at(0));
  input.Press(Finger, PointerDevice::Touch, pixels.at(0));
  for (std::size_t leg = 1; leg < pixels.size(); leg++) {
    // On a screen 1920 pixels high the stride is 48, so a leg of 480 pixels takes ten frames. A
    // short leg still takes three, so that it arrives as a movement and not as one jump.
    int steps = std::max(3, int((pixels[leg] - pixels[leg - 1]).Length() / stride));
    for (int step = 1; step <= steps; step++) {
      Frames(1);
      input.Move(Finger, PointerDevice::Touch, Lerp(pixels[leg - 1], pixels[leg], float(step) / float(steps)));
    }
  }
  Frames(6);
  input.Release(Finger, PointerDevice::Touch, pixels.back());
  Frames(1);
}

void Driver::Type(const std::string& text) {
  for (char32_t letter : Letters(text)) {
    if (!WaitFor(Finder::AnyoneTakesKeys)) Fail("Nothing takes what is typed.");
    PressKey(Letters(std::u32string{letter}).ToString());
  }
}

void Driver::PressKey(const std::string& sign) {
  FailUnlessTextsFit();
  Engine::Current().Input.KeyDown({});  // a keyboard tells of the key before its sign
  Engine::Current().Input.Type(sign);
  Frames(2);
}

void Driver::Back() {
  constexpr double DeafAfterBack = 0.4;  // the game ignores a second press that comes sooner
  auto& time = Engine::Current().Time;
  double since = time.RealTime() - lastBack_;
  // A negative `since` means that the game's clock has started anew, and nothing is waited for. If
  // more than 0.4 seconds have passed, the count of frames isn't positive and `Frames` runs none.
  if (since >= 0) Seconds(DeafAfterBack - since);
  PressKey(Key::Escape);
  lastBack_ = time.RealTime();
}

void Driver::PressKey(Key key) {
  (void)WaitFor([] { return Finder::All("EarlyPresses").empty(); });  // a window that opens hears no keys
  auto& input = Engine::Current().Input;
  input.KeyDown({key});
  Frames(1);
  input.KeyUp(key);
  Frames(1);
}

void Driver::SetPaused(bool paused) {
  Engine::Current().SetPaused(paused);
  Frames(1);
}

// Taking a picture takes no game time, so a script runs the same with and without pictures.
void Driver::Shoot(const std::filesystem::path& file) {
  constexpr int MostAttempts = 10;
  auto& engine = Engine::Current();
  // No frame runs here that could bring the layout up to date.
  Layout::Update();
  auto* camera = Camera::Main();
  // Draws the same moment again while the pen reports that it is unsettled. After ten attempts the
  // last picture is taken as it is.
  for (int attempt = 0; attempt < MostAttempts; attempt++) {
    engine.Pen->Begin(camera ? camera->Ground : Color::Black);
    Drawing::Everything(*engine.Pen);
    engine.Pen->End();
    if (!engine.Pen->Unsettled()) break;
  }
  if (!engine.Screen->Read().Save(file)) Fail("{} can't be written.", file.string());
}

}
