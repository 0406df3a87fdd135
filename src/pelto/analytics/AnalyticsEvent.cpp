/*
 * Builds events from a name, parameters and flags for the sinks. A number is kept as text and also
 * in LongValue or DoubleValue, depending on its type. AddParameter refuses a name that is taken,
 * while a list given to the constructor isn't checked for duplicates.
 */
#include "pelto/analytics/AnalyticsEvent.h"

#include <algorithm>
#include <stdexcept>

#include <fmt/format.h>

#include "platform/text/Format.h"
#include "platform/time/WallClock.h"

namespace Pelto {

AnalyticsEventParameterValue::AnalyticsEventParameterValue(std::int64_t number)
    : Value(std::to_string(number)), LongValue(number) {}

// The float is widened for DoubleValue, so 0.1f is kept there as about 0.100000001.
AnalyticsEventParameterValue::AnalyticsEventParameterValue(float number)
    : Value(InvariantText(number)), DoubleValue(number) {}

AnalyticsEventParameterValue::AnalyticsEventParameterValue(double number)
    : Value(InvariantText(number)), DoubleValue(number) {}

AnalyticsEvent::AnalyticsEvent(std::string name, AnalyticsParameters parameters)
    : Name(std::move(name)), Date(WallClock::UtcNow()), Parameters(std::move(parameters)) {}

void AnalyticsEvent::AddParameter(std::string name, AnalyticsEventParameterValue value) {
  if (Find(name)) throw std::invalid_argument(fmt::format("The event {} has a parameter {} already.", Name, name));
  Parameters.push_back({std::move(name), std::move(value)});
}

// Returns the first parameter of that name, or null. The pointer is valid only until Parameters
// changes.
const AnalyticsEventParameterValue* AnalyticsEvent::Find(std::string_view name) const {
  auto found = std::ranges::find(Parameters, name, &AnalyticsParameter::Name);
  return found == Parameters.end() ? nullptr : &found->Value;
}

std::string AnalyticsEvent::ToString() const {
  std::string lines;
  for (const auto& [name, value] : Parameters)
    lines += fmt::format("\n        '{}': '{}'", name, value.Value.value_or(""));
  // Without parameters the braces stay together as {}.
  if (!lines.empty()) lines += "\n    ";
  return fmt::format("AnalyticsEvent: {{\n    Name: '{}',\n    Date: '{}',\n    Parameters: {{{}}}\n}}", Name,
                     Date.ToString(), lines);
}

// Like the other flag setters, it returns the event for chaining, and passing false clears the
// flag again.
AnalyticsEvent& AnalyticsEvent::ToBi(bool send) {
  SendToBi = send;
  return *this;
}

AnalyticsEvent& AnalyticsEvent::ToAppsflyer(bool send) {
  SendToAppsflyer = send;
  return *this;
}

AnalyticsEvent& AnalyticsEvent::ToAppsFlyerAdRevenue(bool send) {
  SendToAppsFlyerAdRevenue = send;
  return *this;
}

AnalyticsEvent& AnalyticsEvent::ToSmartlook(bool send) {
  SendToSmartlook = send;
  return *this;
}

}
