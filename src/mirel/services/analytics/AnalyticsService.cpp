/*
 * Queues events in memory and posts them together on a pause or on ForceSend, but only while the
 * service is enabled.
 */
#include "mirel/services/analytics/AnalyticsService.h"

#include "platform/time/WallClock.h"
#include "wire/api/DovraApiEndpoint.h"

namespace Mirel::Analytics {

void AnalyticsService::Track(std::string event, Parameters parameters) {
  Unsent.push_back({std::move(event), WallClock::UtcNow(), std::move(parameters)});
}

void AnalyticsService::ForceSend() { Send().Detach(); }

Task<> AnalyticsService::DidPause() { return Send(); }

Task<> AnalyticsService::Send() {
  if (!Enabled || Unsent.empty()) co_return;
  // The queue is emptied before the wait, so a second Send can't post the same events.
  auto events = std::exchange(Unsent, {});
  auto answer = co_await Api().Post(Wire::DovraApiEndpoint.TrackEvent, {{"eventos", events}});
  // Failed events go back in front of those tracked meanwhile, which keeps the order.
  if (answer.Fail()) Unsent.insert(Unsent.begin(), events.begin(), events.end());
}

}
