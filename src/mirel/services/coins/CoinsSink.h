#pragma once
#include "mirel/services/values/CoinsSinkType.h"

namespace Mirel::Coins {

// Something that coins can be spent on.
struct CoinsSink {
  CoinsSinkType Type{};
  int CoinsValue = 0;
  bool HasAlternativeAd = false;  // the player may watch a rewarded ad instead
};

enum class CostConfirmationResult { Close = 0, Coin = 1, Ads = 2, PlayTest = 4 };

}
