#pragma once
#include <cstdint>
#include <optional>
#include <string>
#include <vector>

#include "pelto/Pelto.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"
#include "platform/time/DateTime.h"

namespace Pelto {

// Every value has a text form, which is the same on all devices. A number is also kept as a number.
struct AnalyticsEventParameterValue {
  AnalyticsEventParameterValue() = default;
  AnalyticsEventParameterValue(const char* text) : Value(text) {}
  AnalyticsEventParameterValue(std::string_view text) : Value(text) {}
  AnalyticsEventParameterValue(std::string text) : Value(std::move(text)) {}
  AnalyticsEventParameterValue(std::optional<std::string> text) : Value(std::move(text)) {}
  AnalyticsEventParameterValue(bool flag) : Value(flag ? "True" : "False") {}
  AnalyticsEventParameterValue(const Guid& id) : Value(id.ToString()) {}
  AnalyticsEventParameterValue(int number) : AnalyticsEventParameterValue(std::int64_t{number}) {}
  AnalyticsEventParameterValue(std::int64_t);
  AnalyticsEventParameterValue(float);
  AnalyticsEventParameterValue(double);

  bool IsLong() const { return LongValue.has_value(); }
  bool IsDouble() const { return DoubleValue.has_value(); }

  std::optional<std::string> Value;
  std::optional<double> DoubleValue;
  std::optional<std::int64_t> LongValue;
};
BOOST_DESCRIBE_STRUCT(AnalyticsEventParameterValue, (), (Value, DoubleValue, LongValue))

struct AnalyticsParameter {
  std::string Name;
  AnalyticsEventParameterValue Value;
};

struct AnalyticsParameters : std::vector<AnalyticsParameter> {
  using key_type = std::string;
  using mapped_type = AnalyticsEventParameterValue;

  using vector::vector;
  mapped_type& operator[](std::string name) { return emplace_back(std::move(name)).Value; }
};

// Something that happened in the game. Its flags tell the sinks whether it is meant for them:
//   hub.TrackEvent(AnalyticsEvent("ad_shown", {{"network", name}, {"seconds", 5}}).ToBi());
struct AnalyticsEvent {
  static constexpr std::string_view StoreName = "Tav.Pelto.Analytics.Domain.AnalyticsEvent";

  AnalyticsEvent() = default;
  explicit AnalyticsEvent(std::string name, AnalyticsParameters = {});  // the event's date is the present time

  void AddParameter(std::string name, AnalyticsEventParameterValue);  // throws if there is a parameter of that name
  const AnalyticsEventParameterValue* Find(std::string_view name) const;
  std::string ToString() const;  // for the log

  AnalyticsEvent& ToBi(bool send = true);
  AnalyticsEvent& ToAppsflyer(bool send = true);
  AnalyticsEvent& ToAppsFlyerAdRevenue(bool send = true);
  AnalyticsEvent& ToSmartlook(bool send = true);

  static constexpr WireName WireNames[] = {{"Parameters", "_parameters"}};
  Guid Id = Guid::Random();
  std::string Name;
  DateTime Date;  // in UTC
  AnalyticsParameters Parameters;
  bool SendToBi = false;                  // the game's server gets the event
  bool SendToAppsflyer = false;           // the attribution service gets it as an event
  bool SendToAppsFlyerAdRevenue = false;  // the attribution service gets it as the revenue of an ad
  bool SendToSmartlook = false;           // no sink reads it
};
BOOST_DESCRIBE_STRUCT(AnalyticsEvent, (),
                      (Id, Name, Date, Parameters, SendToBi, SendToAppsflyer, SendToAppsFlyerAdRevenue,
                       SendToSmartlook))

}
