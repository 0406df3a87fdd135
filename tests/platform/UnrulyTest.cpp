/*
 * Throws random input at random widgets whose callbacks destroy, move, hide, animate or resize
 * things at random. UnrulySheet owns the engine, the sheet and the dice; Touch() does one random
 * thing, and a widget that is touched may answer with a rash deed. The test repeats this for 100
 * seeds, and afterwards the engine must want no more frames.
 */
#include "platform/frame/Engine.h"
#include "platform/frame/Wait.h"
#include "platform/layout/Fitters.h"
#include "platform/layout/LinearLayout.h"
#include "platform/log/Log.h"
#include "platform/motion/Animate.h"
#include "platform/scene/Camera.h"
#include "platform/scene/Canvas.h"
#include "platform/scene/TrailRenderer.h"
#include "platform/ui/Box.h"
#include "platform/ui/Button.h"
#include "platform/ui/ScrollView.h"
#include "platform/ui/Slider.h"
#include "platform/ui/TextField.h"
#include "tests/LoggedExceptions.h"

namespace Platform {

namespace {

// Widgets that do something rash to each other, or to themselves, whenever they are touched.
class UnrulySheet {
public:
  explicit UnrulySheet(unsigned seed) : Dice(seed) { Begin(); }

  void Touch() {
    auto& input = Running.Input;
    // Finger 0 is the mouse, 1 and 2 are touches. Moves stand twice in the list below, so they
    // come up twice as often.
    int finger = Roll(3);
    auto device = finger ? PointerDevice::Touch : PointerDevice::Mouse;
    std::function<void()> ways[] = {
        [&] { input.Press(finger, device, Anywhere()); },
        [&] { input.Move(finger, device, Anywhere()); },
        [&] { input.Move(finger, device, Anywhere()); },
        [&] { input.Release(finger, device, Anywhere()); },
        [&] { input.Wheel({0, 1}); },
        [&] { input.Type("word"); },
        [&] { Running.Frame(0.02f); },
        [&] { Grow(Any()); },
        [&] { BeRash(); },
    };
    ways[Roll(std::size(ways))]();
    // The test makes 100 * 500 = 50000 touches, so this happens about ten times in all.
    if (Roll(5000) == 0) Running.StartOver([this] { Begin(); });
  }

  // Pointers, focus and pause are cleared first, as they could hold things up or keep them going.
  // Then up to 1000 frames, 20 seconds, are given for the rest to run out.
  bool ComesToRest() {
    Running.Input.CancelAll();
    Running.Input.SetFocus({});
    Running.SetPaused(false);
    for (int i = 0; i < 1000 && Running.Idle() >= 0; i++) Running.Frame(0.02f);
    return Running.Idle() < 0;
  }

private:
  int Roll(size_t sides) { return int(Dice() % sides); }
  // Braces roll x before y, which keeps a seed repeatable. Either may be 0, so sizes made from
  // this can be empty.
  Vec2 Anywhere() { return {float(Roll(600)), float(Roll(1080))}; }
  Node& Any() {
    auto all = Sheet->FindAllBelow<Visual>();
    return all.empty() ? *Sheet : all[Roll(all.size())]->Owner();
  }

  // Runs again for each new run of the engine, when Sheet has to point at the new node.
  void Begin() {
    auto& root = Running.Tree.Root();
    root.AddChild("Camera").Add<Camera>();
    Sheet = root.AddChild("Sheet");
    Sheet->Add<Canvas>();
  }

  void Grow(Node& parent) {
    if (Sheet->FindAllBelow<Box>().size() > 60) return;
    auto& node = parent.AddChild("Widget");
    node.Place.SetSize(Anywhere() / 2);
    node.Add<Box>();
    // Takes whatever a signal passes, as the signals below differ in their values.
    auto rash = [this](auto&&...) { BeRash(); };
    std::function<void()> kinds[] = {
        [&] { node.Add<Button>().OnClick.Subscribe(rash); },
        [&] { node.Add<Slider>().OnValueChanged.Subscribe(rash); },
        [&] { node.Add<TextField>(node.AddChild("Text").Add<Label>()).OnTextChanged.Subscribe(rash); },
        [&] { node.Add<ScrollView>(node.AddChild("Content"), node).OnValueChanged.Subscribe(rash); },
        [&] { node.Add<Row>(), node.Add<ContentFitter>(); },
        [&] { node.Add<AspectFitter>(AspectFitter::Mode::FitInParent, 1.5f); },
        [&] { node.Add<TrailRenderer>(); },
    };
    kinds[Roll(std::size(kinds))]();
  }

  // May run inside a widget's own callback, so the node picked can be the very one that is
  // calling.
  void BeRash() {
    auto &node = Any(), &other = Any();
    // Any() falls back to the sheet when nothing visible is below it. Growing instead keeps the
    // sheet from being destroyed, moved or hidden.
    if (&node == Sheet.Get()) return Grow(node);
    std::function<void()> deeds[] = {
        [&] { node.Destroy(); },
        [&] { node.DestroyChildren(); },
        [&] { node.Components().back()->Destroy(); },
        [&] { node.SetActive(!node.IsSetActive()); },
        [&] { node.MoveTo(*Sheet, Node::Keep::WorldPlace); },
        [&] { node.Add<Canvas>(Roll(5)).OverrideSorting(true); },
        [&] { Animate(other).Scale(float(Roll(3)), 0.1f).OnComplete([this] { BeRash(); }); },
        [&] { Running.SetPaused(Roll(4) == 0); },
        [&] { Running.Resize(Anywhere()); },
        [&] { LayoutNow(); },
    };
    deeds[Roll(std::size(deeds))]();
  }

  std::mt19937 Dice;
  Engine Running;
  Ref<Node> Sheet;
};

}

TEST(Unruly, WidgetsNeitherCrashNorKeepTheProgramAwake) {
  AllowException("This object is gone");
  // Messages of every type are checked here, so even a plain log line fails the test unless it
  // speaks of a gone object.
  auto console = Log::ListenWith(
      [](LogType, std::string_view text) { EXPECT_NE(text.find("gone or was never set"), text.npos) << text; });
  for (unsigned seed = 1; seed <= 100; seed++) {
    UnrulySheet sheet(seed);
    for (int i = 0; i < 500; i++) sheet.Touch();
    EXPECT_TRUE(sheet.ComesToRest()) << seed;
  }
  Log::ListenWith(console);
}

}
