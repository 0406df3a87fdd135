#pragma once
#include <span>
#include <string_view>

#include "mirel/services/values/CoinsSinkType.h"
#include "mirel/services/values/EventValues.h"

namespace Mirel::Coins {

// What is fixed about something that can be bought.
struct CoinsSinkConfig {
  CoinsSinkType Type;
  int Cost;
  std::string_view AdPlacement;  // empty where no ad can pay instead
  Analytics::PowerUpAnalyticType PowerUp{};
};

std::span<const CoinsSinkConfig> AllCoinsSinks();
const CoinsSinkConfig& ConfigOf(CoinsSinkType);  // an error for what has no price

}
