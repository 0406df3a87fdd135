#pragma once
#include <expected>
#include <optional>
#include <vector>

#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"

namespace Mirel::Analytics {

// A range of what a player brings in, and the number it is reported as.
struct ConversionData {
  int ConversionValue = 0;
  float MinEventRevenue = 0, MaxEventrevenue = 0;
  std::optional<int> OptimizationEvent;
};
BOOST_DESCRIBE_STRUCT(ConversionData, (), (ConversionValue, MinEventRevenue, MaxEventrevenue, OptimizationEvent))

// The rows of a table with the columns conversion_value, min_event_revenue, max_event_revenue and optimization_event.
// Lines end in CR LF, and semicolons separate the cells. With one bad cell the whole table is refused.
std::expected<std::vector<ConversionData>, std::string> ReadConversionTable(std::string_view);

struct ConversionDomain {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.ConversionSchema.ConversionDomain";

  bool Enabled() const { return !Version.empty(); }
  const ConversionData* RangeOf(double revenue) const;  // the first that holds it, or null

  Guid Id;
  std::string Version;  // the address it came from
  std::vector<ConversionData> ConversionDataList;
};
BOOST_DESCRIBE_STRUCT(ConversionDomain, (), (Id, Version, ConversionDataList))

// What this player has brought in so far.
struct ConversionAcumulado {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.ConversionSchema.ConversionAcumulado";

  Guid Id;
  double CurrentRevenue = 0;
  int CurrentOptEvent = 0;  // the highest level that was reported
};
BOOST_DESCRIBE_STRUCT(ConversionAcumulado, (), (Id, CurrentRevenue, CurrentOptEvent))

}
