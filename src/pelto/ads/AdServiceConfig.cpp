/*
 * Checks an ad configuration and throws on the first problem found. Validate looks at the player,
 * then at each ad type, and these checks go down to the single units.
 */
#include "pelto/ads/AdServiceConfig.h"

#include "platform/text/Text.h"

namespace Pelto {

namespace {

void Check(const AdUnitConfig& unit) {
  if (IsBlank(unit.Id)) throw std::invalid_argument("AdUnit id cannot be null or white space");
  // Zero passes, because it stands for no limit.
  if (unit.Timeout < TimeSpan::Zero) throw std::invalid_argument("AdUnit timeout cannot be less than or equals zero");
}

void Check(const AdTypeConfig& type) {
  if (!type.Enabled) return;
  Check(type.DefaultAdUnitConfig);
  // V1 requests only the default unit, so the fallback unit and the bid floors may stay empty.
  if (type.CascataType == CascataType::V1) return;

  Check(type.FallbackAdUnitConfig);
  for (auto& floor : type.BidFloors) Check(floor);
}

}

void AdServiceConfig::Validate() const {
  if (PlayerId.IsEmpty()) throw std::logic_error("Builder cannot build a config with a invalid 'PlayerId'");
  for (auto* type : {&BannerConfig, &InterstitialConfig, &RewardedConfig}) Check(*type);
  if (BannerConfig.DefaultAdUnitConfig.Timeout > TimeSpan::Zero) throw std::logic_error("Banner doesn't have TimeOut");
}

}
