/*
 * Creates the managers of the three ad types, connects them to analytics and starts the mediation
 * network. The managers exist from construction on, but their analytics pointer is null until a
 * start gets past its first check, so readers have to allow for null. User, consent and segments
 * are written to the network ahead of the call that initializes it.
 */
#include "pelto/ads/BaseAdService.h"

#include "pelto/ads/AdAnalyticsService.h"
#include "pelto/ads/AdvertisementManager.h"
#include "pelto/analytics/AnalyticsService.h"
#include "platform/device/AdMediation.h"

namespace Pelto {

BaseAdService::BaseAdService(const ServiceUtils& utils)
    : BaseService(utils),
      managers_{.Interstitial = std::make_shared<FullScreenManager>(AdType::Inter, Documents()),
                .Rewarded = std::make_shared<FullScreenManager>(AdType::Rwd, Documents()),
                .Banner = std::make_shared<BannerManager>(Documents())} {}

Task<> BaseAdService::PrepareAndStart(AdServiceConfig config) {
  // With no type enabled, analytics stays null and the network isn't touched.
  if (!config.InterstitialConfig.Enabled && !config.RewardedConfig.Enabled && !config.BannerConfig.Enabled) co_return;
  config.Validate();
  managers_.Analytics = std::make_shared<AdAnalyticsService>(GetService<AnalyticsService>());

  // The network must know the player's consent before the first request.
  auto& network = AdMediation::Current();
  network.HasUserConsent = config.HasUserConsent;
  network.UserId = config.PlayerId.ToString();

  auto setUp = [&](AdvertisementManager& manager, const AdTypeConfig& type) {
    if (!type.Enabled) return;
    manager.Setup(type, managers_.Analytics);
    // Without a segment, the network's entry for this type stays as it is.
    if (auto segment = manager.UpdateLastBootSegment()) network.Segments[segment->Key] = {segment->Value};
  };
  setUp(*managers_.Interstitial, config.InterstitialConfig);
  setUp(*managers_.Rewarded, config.RewardedConfig);
  setUp(*managers_.Banner, config.BannerConfig);
  if (!network.IsInitialized()) co_await network.Initialize();
}

void BaseAdService::Shutdown() {
  managers_.Banner->TakeDown();
  managers_.Interstitial->TakeDown();
  managers_.Rewarded->TakeDown();
}

}
