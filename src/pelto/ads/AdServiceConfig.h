#pragma once
#include <vector>

#include "pelto/Pelto.h"
#include "platform/data/Guid.h"
#include "platform/time/TimeSpan.h"

namespace Pelto {

enum class CascataType {
  V1 = 1,  // one unit
  V2,      // a unit for the first impression; after it a fallback unit and a ladder of bid floors
};

struct AdUnitConfig {
  std::string Id;
  TimeSpan Timeout;  // zero is none
  double Floor = 0;
};

struct AdTypeConfig {
  bool Enabled = false;
  std::string Server;
  AdUnitConfig DefaultAdUnitConfig;

  Pelto::CascataType CascataType = CascataType::V1;
  AdUnitConfig FallbackAdUnitConfig;
  std::vector<AdUnitConfig> BidFloors;

  bool WaterfallEnabled = false;  // the player's tier is tracked
  std::vector<float> CpmThresholdForTier;
};

struct AdServiceConfig {
  // Throws for a missing player, and for an enabled type whose units can't be asked for.
  void Validate() const;

  Guid PlayerId;
  bool HasUserConsent = false;
  AdTypeConfig InterstitialConfig, RewardedConfig, BannerConfig;
};

}
