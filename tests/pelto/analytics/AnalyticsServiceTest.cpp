/*
 * Feeds events into one analytics hub with two recording sinks and reads back what each received.
 * Events sent before Enable are held, later ones go on with a session id and default parameters,
 * and those sent after Shutdown are dropped.
 */
#include "pelto/analytics/AnalyticsService.h"

#include "platform/time/WallClock.h"
#include "tests/pelto/service/ServiceWorld.h"

namespace Pelto {

namespace {

struct Recorder : LoggerSink {
  void TrackEvent(const AnalyticsEvent& event) override { Events.push_back(event); }
  std::vector<AnalyticsEvent> Events;
};
// A type of its own, so that typeid can single out the second sink.
struct OtherRecorder : Recorder {};

}

struct AnalyticsHubTest : testing::Test {
  // Reads the id off the copy First got last, so the hub must be enabled before.
  std::string SessionOfNextEvent() {
    Hub.TrackEvent(AnalyticsEvent("next"));
    return *First->Events.back().Find("session_id")->Value;
  }

  ServiceWorld World;
  std::shared_ptr<Recorder> First = std::make_shared<Recorder>(), Second = std::make_shared<OtherRecorder>();
  AnalyticsService& Hub = World.Add<AnalyticsService>(AnalyticsService::Sinks{First, Second});
};

TEST_F(AnalyticsHubTest, NothingLeavesBeforeItIsEnabledOrAfterItIsShutDown) {
  Hub.TrackEvent(AnalyticsEvent("early"));
  EXPECT_TRUE(First->Events.empty());

  Hub.Enable();
  EXPECT_THROW(Hub.Enable(), std::logic_error);
  Hub.Shutdown();
  Hub.TrackEvent(AnalyticsEvent("late"));
  ASSERT_EQ(First->Events.size(), 1u);
  EXPECT_EQ(First->Events[0].Name, "early");
}

TEST_F(AnalyticsHubTest, EachSinkGetsACopyWithItsDefaultParameters) {
  Hub.AddDefaultParameter("all", [] { return 2.5; });
  // The type list limits the parameter to sinks of that type, so First goes without it.
  Hub.AddDefaultParameter("one", [] { return 1; }, {typeid(OtherRecorder)});
  Hub.Enable();
  Hub.TrackEvent(AnalyticsEvent("event").ToBi());

  const auto &first = First->Events.at(0), &second = Second->Events.at(0);
  EXPECT_NE(first.Id, second.Id);
  EXPECT_TRUE(first.SendToBi);
  EXPECT_EQ(first.Find("all")->Value, "2.5");
  EXPECT_FALSE(first.Find("one"));
  EXPECT_EQ(second.Find("one")->LongValue, 1);
}

TEST_F(AnalyticsHubTest, OnlyALongPauseBeginsANewSession) {
  Hub.Enable();
  auto session = SessionOfNextEvent();
  World.Wait(Hub.DidPause());
  World.Wait(Hub.DidResume());
  EXPECT_EQ(SessionOfNextEvent(), session);

  auto today = WallClock::Today();
  World.Wait(Hub.DidPause());
  // The clock jumps a day while paused and goes back after resuming, since later code reads the
  // same clock.
  WallClock::MoveTo(today.AddDays(1));
  World.Wait(Hub.DidResume());
  WallClock::MoveTo(today);
  EXPECT_NE(SessionOfNextEvent(), session);
}

}
