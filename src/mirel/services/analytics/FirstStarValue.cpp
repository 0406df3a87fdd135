/*
 * Looks up an estimate by country and device type in a fixed table, and gives no value if either
 * is unknown. The caller must handle the empty result.
 */
#include "mirel/services/analytics/FirstStarValue.h"

#include <algorithm>

namespace Mirel::Analytics {

namespace {

struct Market {
  std::string_view Country;
  double OnDeviceType1, OnDeviceType2;
};

// The country code must match exactly, in lower case: "us" is found, "US" isn't.
constexpr Market Markets[] = {
    {"au", 6.068411531, 4.449274926}, {"br", 0.9028506616, 0.8850639618}, {"ca", 5.253191427, 3.891870536},
    {"de", 3.672465186, 2.164251302}, {"es", 1.043200612, 1.066514964},   {"fr", 2.114029776, 2.103251076},
    {"gb", 5.207757389, 4.151626011}, {"it", 1.334411602, 0.8670107448},  {"mx", 0.7502930034, 0.8654409475},
    {"nl", 3.119262329, 1.897211769}, {"ru", 0.669807288, 1.239869048},   {"tr", 0.7268800913, 0.7957299544},
    {"us", 9.912445447, 7.168862707},
};

}

std::optional<double> FirstStarValue(int deviceTypeId, std::string_view countryCode) {
  const auto* market = std::ranges::find(Markets, countryCode, &Market::Country);
  if (market == std::end(Markets)) return std::nullopt;
  // Type 1 reads the first number and type 2 the second, so 2 with "br" gives 0.8850639618. Any
  // other type has no estimate, even in a listed country.
  if (deviceTypeId == 1) return market->OnDeviceType1;
  if (deviceTypeId == 2) return market->OnDeviceType2;
  return std::nullopt;
}

}
