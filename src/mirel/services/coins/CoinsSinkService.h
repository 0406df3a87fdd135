#pragma once
#include "mirel/services/Mirel.h"
#include "mirel/services/coins/CoinsSink.h"
#include "mirel/services/values/EventValues.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Coins {

class CoinsSinkService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void SetupSinkDictionary();  // decides what can be had for an ad until the game ends

  const CoinsSink& GetCoinsSink(CoinsSinkType type) const { return sinks_.at(type); }
  static Analytics::PowerUpAnalyticType GetPowerUpAnalyticsType(CoinsSinkType);  // throws if the sink is no power-up
  bool CanShowRewarded(CoinsSinkType) const;

private:
  std::map<CoinsSinkType, CoinsSink> sinks_;
};

}
