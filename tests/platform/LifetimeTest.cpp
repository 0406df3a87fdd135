/*
 * Destroys nodes at random while their animations, routines, background work and requests are
 * under way. The loop makes 10000 busy things and, by dice, destroys, clicks, steps a frame or
 * starts over; a thing may also end itself. Meanwhile a listener checks that warnings and errors
 * speak of nothing but objects that are gone.
 */
#include "platform/frame/Engine.h"
#include "platform/frame/Wait.h"
#include "platform/log/Log.h"
#include "platform/motion/Animate.h"
#include "platform/net/HttpRequest.h"
#include "platform/ui/Button.h"
#include "platform/ui/Label.h"
#include "tests/LoggedExceptions.h"
#include "tests/platform/net/LoopbackServer.h"

namespace Platform {

namespace {

// Busy with everything that can be under way when a screen is left.
class BusyThing : public Component {
public:
  BusyThing(std::string url, unsigned kind) : Url(std::move(url)), Kind(kind) {}

  Ref<Label> Sign;  // of another node, which may go first
  static inline int Finished = 0;

protected:
  void Started() override {
    Animate(*this).Scale(2, 0.2f).OnComplete([this] { Place().SetScale(1); });
    Find<Button>()->OnClick.Subscribe([this] { Owner().Destroy(); });
    Run(Blink());
    Work().Detach();
  }
  void EachFrame() override {
    if (Kind % 7 == 0) Owner().Destroy();
  }

private:
  Task<> Blink() {
    for (;;) {
      co_await Seconds(0.02);
      Place().SetRotation(Place().Rotation() + 10);
    }
  }
  // Kind picks the wait: 3 gives an animation, 4 a background job, 5 a request. The object may be
  // destroyed meanwhile, yet Url and own are used afterwards.
  Task<> Work() {
    std::string own = "kept as long as this routine runs";
    if (Kind % 3 == 0) co_await Animate(*this).Rotation(90, 0.1f);
    if (Kind % 3 == 1) co_await InBackground([] { return 1; });
    if (Kind % 3 == 2) co_await Send(HttpRequest{.Url = Url});
    co_await NextFrame();
    Url += own;
    // Counted before the label is touched, since that throws when the label's node went first.
    Finished++;
    Sign->SetText(Url);
  }

  std::string Url;
  unsigned Kind;
};

}

TEST(Lifetime, ThingsGoWhileTheyAreBusy) {
  AllowException("This object is gone");
  LoopbackServer server;
  int complaints = 0;
  auto console = Log::ListenWith([&](LogType type, std::string_view text) {
    if (type == LogType::Log) return;
    complaints++;
    EXPECT_NE(text.find("gone or was never set"), text.npos) << text;
  });
  // A fixed seed, so the dice fall alike in every run.
  std::mt19937 dice(7);
  {
    Engine engine;
    auto& root = engine.Tree.Root();
    for (int made = 0; made < 10000; made++) {
      auto& node = root.AddChild("Thing");
      auto& sign = node.Add<Label>();
      node.Add<Button>();
      auto& thing = node.Add<BusyThing>(server.Url("/"), dice());
      auto& children = root.Children();
      auto& other = *children[dice() % children.size()];
      thing.Sign = other.Find<Label>() ? other.Find<Label>() : &sign;

      if (children.size() > 40) children[dice() % children.size()]->Destroy();
      if (dice() % 9 == 0) children[dice() % children.size()]->Find<Button>()->Click();
      if (dice() % 3 == 0) engine.Frame(0.016f);
      if (dice() % 2000 == 0) engine.StartOver([] {});
    }
    // 200 frames are 3.2 seconds of engine time, in which pending waits can still end.
    for (int i = 0; i < 200; i++) engine.Frame(0.016f);
  }
  // Put back after the engine's block has closed, so complaints made during its teardown are
  // checked too.
  Log::ListenWith(console);
  EXPECT_GT(BusyThing::Finished, 1000);
  EXPECT_GT(complaints, 100);
}

}
