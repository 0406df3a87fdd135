/*
 * Drives the analytics sink against a test server and counts the requests it makes. Tracked events
 * wait until a batch is full, the time has come or a send is forced, and go out as frames run.
 * What could not be delivered is looked up in the database.
 */
#include "mirel/services/analytics/BackendAnalyticsSink.h"

#include "platform/time/WallClock.h"
#include "tests/mirel/Online.h"

namespace Mirel::Analytics {

struct BackendSinkTest : Online {
  BackendSinkTest() {
    Register();
    Sink.Enable();
  }

  void Track(int count, int daysAgo = 0) {
    for (int number = 0; number < count; ++number) {
      // The second parameter has no value, so each request also covers an event with an empty
      // optional.
      AnalyticsEvent event("event", {{"number", number}, {"absent", std::optional<std::string>()}});
      event.Date = event.Date.AddDays(-daysAgo);
      Sink.TrackEvent(event.ToBi());
    }
  }
  // Returns how many requests were made.
  int SendNow() {
    // The total runs on through a test, so only the difference tells what this send did.
    int before = Api().Statistics().TotalCalls;
    Sink.ForceSendEvents();
    World.Running.Frame(0);
    FinishCalls();
    return Api().Statistics().TotalCalls - before;
  }
  std::vector<std::shared_ptr<AnalyticsEvent>> Stored() {
    // A session of its own reads what is really stored, not what the sink holds in memory.
    auto session = World.Utils.Database->CreateSession();
    return session.GetRepository<AnalyticsEvent>().ListAll();
  }

  // One second between sends, and batches of 3.
  BackendAnalyticsSink& Sink = World.Add<BackendAnalyticsSink>(TimeSpan::FromSeconds(1), 3);
};

TEST_F(BackendSinkTest, SendsItsOwnEventsInBatches) {
  Sink.TrackEvent(AnalyticsEvent("for others"));
  EXPECT_EQ(SendNow(), 0);

  Track(7);
  // Seven events make batches of 3, 3 and 1, and then nothing is left to send.
  for (int requests : {1, 1, 1, 0}) EXPECT_EQ(SendNow(), requests);
  EXPECT_EQ(Api().Statistics().FailedCalls, 0);
}

TEST_F(BackendSinkTest, SendsByItselfWhenABatchIsFullOrTheTimeHasCome) {
  // Three events fill a batch within one frame; a single one needs 12 frames of 0.1 s to pass the
  // one-second limit.
  for (auto [events, frames] : {std::pair(3, 1), {1, 12}}) {
    int before = Api().Statistics().TotalCalls;
    Track(events);
    for (int frame = 0; frame < frames; ++frame) World.Running.Frame(0.1f);
    FinishCalls();
    EXPECT_EQ(Api().Statistics().TotalCalls, before + 1) << events;
  }
}

TEST_F(BackendSinkTest, KeepsWhatFailedForTwoDays) {
  Server.Faults.Add(Server::Failed);
  Track(1, /*daysAgo=*/3);
  Track(1, /*daysAgo=*/2);
  SendNow();
  EXPECT_EQ(Stored().size(), 2u);
  SendNow();
  ASSERT_EQ(Stored().size(), 1u);
  EXPECT_EQ(Stored()[0]->Find("number")->LongValue, 0);

  Server.Faults.Mend();
  EXPECT_EQ(SendNow(), 1);
  EXPECT_TRUE(Stored().empty());
}

TEST_F(BackendSinkTest, APauseDuringARequestSendsNothingTwice) {
  Track(2);
  Sink.ForceSendEvents();
  // The request stays unanswered while the pause stores its events. Once it is answered, they must
  // not go out again.
  Server.Faults.Add(Server::Held);
  World.Running.Frame(0);
  Sink.OnPause();
  EXPECT_EQ(Stored().size(), 2u);

  Server.Faults.Mend();
  FinishCalls();
  EXPECT_EQ(SendNow(), 0);
}

}
