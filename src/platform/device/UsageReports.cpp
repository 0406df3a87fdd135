#include "platform/device/UsageReports.h"

#include "platform/device/StandIn.h"
#include "platform/frame/Engine.h"

namespace Platform {

namespace {

StandIn AnalyticsStart("analytics-start");

}

UsageReports& UsageReports::Current() { return Engine::Current().Only<UsageReports>(); }

Task<bool> UsageReports::CheckDependencies() { co_return co_await AnalyticsStart.Answer() == Outcome::Ok; }

void UsageReports::LogEvent(Event event) {
  if (CollectionEnabled) Events.Add(std::move(event));
}

}
