/*
 * Tells what a coin sink costs and whether an ad can stand in for the coins. SetupSinkDictionary
 * must run before GetCoinsSink, whose lookup throws for a type that isn't in sinks_.
 */
#include "mirel/services/coins/CoinsSinkService.h"

#include "mirel/services/ads/AdService.h"
#include "mirel/services/values/CoinsSinkConfig.h"

namespace Mirel::Coins {

void CoinsSinkService::SetupSinkDictionary() {
  for (auto& sink : AllCoinsSinks()) {
    auto alternative = GetService<Ads::AdService>().GetAlternativeRewardedService(sink.Type);
    sinks_[sink.Type] = {sink.Type, sink.Cost, alternative && alternative->Enabled()};
  }
}

Analytics::PowerUpAnalyticType CoinsSinkService::GetPowerUpAnalyticsType(CoinsSinkType type) {
  auto powerUp = ConfigOf(type).PowerUp;
  if (powerUp == Analytics::PowerUpAnalyticType::Unknown)
    throw std::logic_error(fmt::format("The sink {} is no power-up.", int(type)));
  return powerUp;
}

bool CoinsSinkService::CanShowRewarded(CoinsSinkType type) const {
  auto alternative = GetService<Ads::AdService>().GetAlternativeRewardedService(type);
  // Asks the ad service at each call, whereas HasAlternativeAd keeps the answer that Enabled()
  // gave during setup.
  return alternative && alternative->CanShowOffer();
}

}
