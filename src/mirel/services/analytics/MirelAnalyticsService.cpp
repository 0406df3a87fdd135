/*
 * Builds each reported event in Deliver and hands it to AnalyticsService. Track and
 * TrackWithAttribution differ only in the flag that Deliver passes to ToAppsflyer.
 * ForceSendAnalytics and the debug function bypass this path and talk to BackendAnalyticsSink
 * directly.
 */
#include "mirel/services/analytics/MirelAnalyticsService.h"

#include "mirel/services/analytics/BackendAnalyticsSink.h"
#include "mirel/services/values/PlayerFacts.h"
#include "pelto/analytics/AnalyticsService.h"
#include "pelto/plugins/AppsFlyerManager.h"
#include "platform/object/Guarded.h"

namespace Mirel::Analytics {

void MirelAnalyticsService::SetUserIdAndInitAppsflyer() {
  auto playerId = GetService<PlayerFacts>().Player().AccountInfo.Id;
  // AppsFlyer is started with the player's id before Enable, which lets out the events reported
  // earlier.
  GetPluginManager<AppsFlyerManager>()->InitAndStart(playerId.ToString());
  GetService<AnalyticsService>().Enable();
}

void MirelAnalyticsService::ForceSendAnalytics() { GetService<BackendAnalyticsSink>().ForceSendEvents(); }

void MirelAnalyticsService::DebugAddMultipleEventsToSend() {
  if (Settings().Environment == "production") return;
  auto& sink = GetService<BackendAnalyticsSink>();
  for (int added = 0; added < 50; ++added) sink.TrackEvent(AnalyticsEvent("debug_event_added").ToBi());
}

void MirelAnalyticsService::Track(Text event) { Track(event, {}); }

void MirelAnalyticsService::Track(Text event, Parameters parameters) {
  Deliver(event, parameters, /*toAttribution=*/false);
}

void MirelAnalyticsService::TrackWithAttribution(Text event, Parameters parameters) {
  Deliver(event, parameters, /*toAttribution=*/true);
}

void MirelAnalyticsService::Deliver(Text name, Parameters parameters, bool toAttribution) {
  // The event gets its own copy of the name, because a caller may pass a view of a temporary, as
  // DailyGoal does.
  AnalyticsEvent event(std::string(name), parameters);
  event.ToBi().ToAppsflyer(toAttribution);
  // The message uses name, since event is moved away inside the lambda.
  Guarded(fmt::format("The event {} is lost", name),
          [&] { GetService<AnalyticsService>().TrackEvent(std::move(event)); });
}

}
