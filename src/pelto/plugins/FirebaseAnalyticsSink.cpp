/*
 * Turns analytics events into usage reports that keep within the limits on parameters. Each report
 * is built first and then sent, held or dropped, depending on whether the FirebaseManager has
 * settled and is usable. Settle sends the held reports in their original order.
 */
#include "pelto/plugins/FirebaseAnalyticsSink.h"

#include "pelto/analytics/AnalyticsEvent.h"
#include "pelto/plugins/FirebaseManager.h"
#include "platform/text/Utf.h"

namespace Pelto {

namespace {

// Returns nothing if the text is too long.
std::optional<UsageReports::Value> ValueOf(const AnalyticsEventParameterValue& value) {
  if (value.IsDouble()) return *value.DoubleValue;
  if (value.IsLong()) return *value.LongValue;
  auto text = value.Value.value_or("");
  if (Utf16Length(text) > FirebaseAnalyticsSink::FireAnlytParamStringValueLengthLimit) return {};
  return text;
}

}

std::shared_ptr<FirebaseAnalyticsSink> FirebaseAnalyticsSink::Following(FirebaseManager& manager) {
  auto sink = std::make_shared<FirebaseAnalyticsSink>();
  manager.OnSettled.Subscribe(*sink, [&self = *sink, &manager] { self.Settle(manager.IsUsable()); });
  return sink;
}

void FirebaseAnalyticsSink::TrackEvent(const AnalyticsEvent& event) {
  UsageReports::Event report{.Name = event.Name};
  for (const auto& parameter : event.Parameters) {
    // Only accepted parameters count. Of 30 parameters with 5 too long, the other 25 are all sent.
    if (report.Parameters.size() == FireAnlytParamCountLimit) break;
    auto value = ValueOf(parameter.Value);
    // A parameter that is too long is left out whole, not shortened; a name of exactly 40 units
    // still passes.
    if (value && Utf16Length(parameter.Name) <= FireAnlytParamNameLengthLimit)
      report.Parameters.emplace_back(parameter.Name, std::move(*value));
  }

  if (enabled_)
    UsageReports::Current().LogEvent(std::move(report));
  else if (!settled_)
    held_.push_back(std::move(report));
}

void FirebaseAnalyticsSink::Settle(bool usable) {
  settled_ = true;
  enabled_ = usable;
  // The queue is emptied in either case, so a later settling for a new user id sends nothing
  // twice.
  auto held = std::exchange(held_, {});
  if (!usable) return;

  auto& reports = UsageReports::Current();
  reports.CollectionEnabled = true;
  for (auto& event : held) reports.LogEvent(std::move(event));
}

}
