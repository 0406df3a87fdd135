#pragma once
#include <expected>
#include <optional>
#include <vector>

#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"

namespace Mirel::Analytics {

// A range of revenue in dollars, and the number that is reported for a player in that range.
struct ConversionData {
  int ConversionValue = 0;
  float MinEventRevenue = 0, MaxEventrevenue = 0;
  std::optional<int> OptimizationEvent;
};
BOOST_DESCRIBE_STRUCT(ConversionData, (), (ConversionValue, MinEventRevenue, MaxEventrevenue, OptimizationEvent))

// Lines end in CR LF, and semicolons separate the cells. If one cell is wrong, the whole table is refused.
std::expected<std::vector<ConversionData>, std::string> ReadConversionTable(std::string_view);

struct ConversionDomain {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.ConversionSchema.ConversionDomain";

  bool Enabled() const { return !Version.empty(); }
  const ConversionData* RangeOf(double revenue) const;  // the first range that contains `revenue`, or null

  Guid Id;
  std::string Version;  // the address from which the table was downloaded
  std::vector<ConversionData> ConversionDataList;
};
BOOST_DESCRIBE_STRUCT(ConversionDomain, (), (Id, Version, ConversionDataList))

// The revenue from this player so far.
struct ConversionAcumulado {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.ConversionSchema.ConversionAcumulado";

  Guid Id;
  double CurrentRevenue = 0;
  int CurrentOptEvent = 0;  // the highest level that was reported
};
BOOST_DESCRIBE_STRUCT(ConversionAcumulado, (), (Id, CurrentRevenue, CurrentOptEvent))

}
