/*
 * Shows that a subscription tied to a node ends with that node, even in the middle of an emission.
 */
#include "platform/object/Signal.h"

#include "platform/frame/Engine.h"
#include "platform/object/Node.h"

namespace Platform {

TEST(Signal, ASubscriptionEndsWithItsSubscriber) {
  Engine engine;
  Signal<int> signal;
  std::string heard;
  auto& first = engine.Tree.Root().AddChild("First");
  auto& second = engine.Tree.Root().AddChild("Second");
  auto& third = engine.Tree.Root().AddChild("Third");
  signal.Subscribe(first, [&](int value) {
    heard += fmt::format("a{} ", value);
    // The second node goes while 2 is still being handed round, so b2 must not follow, though c2
    // must.
    if (value == 2) second.Destroy();
  });
  signal.Subscribe(second, [&](int value) { heard += fmt::format("b{} ", value); });
  signal.Subscribe(third, [&](int value) { heard += fmt::format("c{} ", value); });

  signal.Emit(1);
  signal.Emit(2);
  signal.Unsubscribe(first);
  engine.Frame(0.1f);
  signal.Emit(3);
  EXPECT_EQ(heard, "a1 b1 c1 a2 c2 c3 ");
}

}
