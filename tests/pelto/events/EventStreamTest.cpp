/*
 * Checks who hears an event stream, in which order and for how long. Handlers made by Hears append
 * their name and the event's number to Heard, so a single comparison settles order, count and
 * silence. The last test turns to streams that are looked up by event type.
 */
#include "pelto/events/DomainEventsStream.h"

namespace Pelto {

struct EventStreamTest : testing::Test {
  EventStream<int> Stream;
  std::vector<std::string> Heard;

  auto Hears(std::string name) {
    return [this, name](int event) { Heard.push_back(name + std::to_string(event)); };
  }
};

TEST_F(EventStreamTest, AllHearInOrderUntilTheyLeave) {
  auto first = Stream.Subscribe(Hears("a"));
  auto second = Stream.Subscribe(Hears("b"));
  Stream.OnNext(1);
  first.Dispose();
  first.Dispose();
  Stream.OnNext(2);
  { auto gone = std::move(second); }
  Stream.OnNext(3);
  EXPECT_EQ(Heard, (std::vector<std::string>{"a1", "b1", "b2"}));
}

TEST_F(EventStreamTest, WhoComesOrLeavesMeanwhileDisturbsNobody) {
  Subscription leaving, staying, coming;
  // The handler adds c and drops itself while event 1 is being delivered: b still hears that
  // event, c only the next.
  leaving = Stream.Subscribe([&](int event) {
    Hears("a")(event);
    coming = Stream.Subscribe(Hears("c"));
    leaving.Dispose();
  });
  staying = Stream.Subscribe(Hears("b"));
  Stream.OnNext(1);
  Stream.OnNext(2);
  EXPECT_EQ(Heard, (std::vector<std::string>{"a1", "b1", "b2", "c2"}));
}

TEST_F(EventStreamTest, AnErrorReachesThePublisher) {
  auto first = Stream.Subscribe([](int event) {
    if (event == 1) throw std::runtime_error("no");
  });
  auto second = Stream.Subscribe(Hears("b"));
  // The error ends the delivery of event 1, so b, which subscribed later, hears only 2.
  EXPECT_THROW(Stream.OnNext(1), std::runtime_error);
  Stream.OnNext(2);
  EXPECT_EQ(Heard, std::vector<std::string>{"b2"});
}

TEST_F(EventStreamTest, CanBeChangedAndCompleted) {
  int completed = 0;
  auto twice = Stream.Select([](int event) { return event * 2; }).Subscribe(Hears("a"), [&] { ++completed; });
  auto once = Stream.First().Subscribe(Hears("b"), [&] { ADD_FAILURE() << "it was over after the first"; });
  Stream.OnNext(1);
  Stream.OnNext(2);
  Stream.OnCompleted();
  // Completion lets go of the listeners it finds but leaves the stream usable: c hears 3, and no
  // a6 turns up.
  auto late = Stream.Subscribe(Hears("c"));
  Stream.OnNext(3);
  EXPECT_EQ(Heard, (std::vector<std::string>{"a2", "b1", "a4", "c3"}));
  EXPECT_EQ(completed, 1);
}

TEST_F(EventStreamTest, EndsForGood) {
  auto before = Stream.Subscribe(Hears("a"), [] { ADD_FAILURE() << "it is cut off, not completed"; });
  Stream.Dispose();
  // Subscribing to a disposed stream is allowed and stays silent.
  auto after = Stream.Subscribe(Hears("b"));
  Stream.OnNext(1);
  Stream.OnCompleted();
  EXPECT_EQ(Heard, std::vector<std::string>());
}

TEST(DomainEvents, AreFoundByTheirType) {
  struct LightOn {
    int Lamp;
  };
  struct LightOff {};
  int lamp = 0;
  auto listening = DomainEventsStream::GetStream<LightOn>().Subscribe([&](const LightOn& event) { lamp = event.Lamp; });
  DomainEventsStream::Raise(LightOff());
  EXPECT_EQ(lamp, 0);
  DomainEventsStream::Raise(LightOn{3});
  EXPECT_EQ(lamp, 3);
}

}
