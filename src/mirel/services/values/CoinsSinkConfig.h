#pragma once
#include <span>
#include <string_view>

#include "mirel/services/Mirel.h"
#include "mirel/services/values/CoinsSinkType.h"
#include "mirel/services/values/EventValues.h"
#include "pelto/text/TextKey.h"

namespace Mirel::Coins {

// What is fixed about something that can be bought.
struct CoinsSinkConfig {
  CoinsSinkType Type;
  int Cost;
  std::string_view AdPlacement;  // empty where no ad can pay instead
  Analytics::PowerUpAnalyticType PowerUp{};
  std::string_view EventName = {};    // of the power-up
  std::optional<TextKey> Title = {};  // where a dialog asks before it is bought
  std::string_view Icon = "bulb";
};

std::span<const CoinsSinkConfig> AllCoinsSinks();
const CoinsSinkConfig& ConfigOf(CoinsSinkType);  // an error for what has no price

}
