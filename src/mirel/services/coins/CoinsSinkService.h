#pragma once
#include "mirel/services/Mirel.h"
#include "mirel/services/coins/CoinsSink.h"
#include "mirel/services/values/EventValues.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Coins {

// What coins can be spent on, and when an ad will do instead.
class CoinsSinkService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void SetupSinkDictionary();  // fixes for this run which sinks have an alternative

  const CoinsSink& GetCoinsSink(CoinsSinkType type) const { return sinks_.at(type); }
  static Analytics::PowerUpAnalyticType GetPowerUpAnalyticsType(CoinsSinkType);  // an error for what is no power-up
  bool CanShowRewarded(CoinsSinkType) const;                                     // its ad is ready now

private:
  std::map<CoinsSinkType, CoinsSink> sinks_;
};

}
