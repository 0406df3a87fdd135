#pragma once
#include <span>
#include <string_view>

#include "mirel/services/Mirel.h"
#include "mirel/services/values/CoinsSinkType.h"
#include "mirel/services/values/EventValues.h"
#include "pelto/text/TextKey.h"

namespace Mirel::Coins {

// The server can't change these values.
struct CoinsSinkConfig {
  CoinsSinkType Type;
  int Cost;
  std::string_view AdPlacement;  // empty if the player can't watch an ad instead
  Analytics::PowerUpAnalyticType PowerUp{};
  std::string_view EventName = {};    // the name of the power-up in analytics
  std::optional<TextKey> Title = {};  // set if a dialog asks the player before buying
  std::string_view Icon = "bulb";
  std::optional<TextKey> Effect = {};  // if the title doesn't say it
};

std::span<const CoinsSinkConfig> AllCoinsSinks();
const CoinsSinkConfig& ConfigOf(CoinsSinkType);  // throws if the sink has no price

}
