#pragma once
#include <vector>

#include "pelto/Pelto.h"
#include "platform/data/Guid.h"
#include "platform/time/TimeSpan.h"

namespace Pelto {

enum class CascataType {
  V1 = 1,  // requests one unit
  V2,      // requests one unit for the first impression, then a fallback unit and a ladder of bid floors
};

struct AdUnitConfig {
  std::string Id;
  TimeSpan Timeout;  // zero means no limit
  double Floor = 0;
};

struct AdTypeConfig {
  bool Enabled = false;
  std::string Server;
  AdUnitConfig DefaultAdUnitConfig;

  Pelto::CascataType CascataType = CascataType::V1;
  AdUnitConfig FallbackAdUnitConfig;
  std::vector<AdUnitConfig> BidFloors;

  bool WaterfallEnabled = false;  // if true, the player's price tier is tracked
  std::vector<float> CpmThresholdForTier;
};

struct AdServiceConfig {
  // Throws if there is no player, or if an enabled ad type has units that can't be requested.
  void Validate() const;

  Guid PlayerId;
  bool HasUserConsent = false;
  AdTypeConfig InterstitialConfig, RewardedConfig, BannerConfig;
};

}
