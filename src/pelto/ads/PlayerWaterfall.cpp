/*
 * Moves the player's tier for one ad type: a loaded ad sets it from its revenue, and a missing
 * fill lowers it by one. Before either change, the values of a past day are reset, but the tier
 * itself is kept.
 */
#include "pelto/ads/PlayerWaterfall.h"

#include "pelto/ads/AdServiceConfig.h"
#include "pelto/ads/PlayerAdInfo.h"

namespace Pelto {

namespace {

void ResetDailyParameters(PlayerWaterfall& record) {
  auto today = WallClock::Today();
  if (today == record.LastDateAnalyzed) return;
  record.RelevantCpmOfTheDay = -1000;
  record.CpmsObtainedOnADay = 0;
  record.LastDateAnalyzed = today;
}

}

std::string WaterfallMaxSegment::ToAnalyticsString() const { return fmt::format("seg:{}_value:{}", Key, Value); }

PlayerWaterfall PlayerWaterfall::For(AdType type) {
  constexpr const char* prefixes[] = {"", "int", "rwd", "ban"};
  // The number of the AdType is the index, so the prefixes must stay in the enum's order.
  return {.Id = PlayerAdInfo::GetGuid(type), .KeywordPrefix = prefixes[int(type)]};
}

void PlayerWaterfall::Update(double revenue, const AdTypeConfig& config) {
  if (revenue < 0 || !config.WaterfallEnabled) return;
  ResetDailyParameters(*this);

  double cpm = revenue * 1000;
  ++CpmsObtainedOnADay;
  if (CpmsObtainedOnADay <= 2) RelevantCpmOfTheDay = cpm;
  // With thresholds 2, 5 and 10, a CPM of 6 reaches two of them and gives tier 3. Below all
  // thresholds the tier is 1.
  CurrentTier = 1 + int(std::ranges::count_if(config.CpmThresholdForTier, [&](double least) { return cpm >= least; }));
}

void PlayerWaterfall::UpdateOnNoFill(const AdTypeConfig& config) {
  if (!config.WaterfallEnabled || CurrentTier <= 1) return;
  ResetDailyParameters(*this);
  --CurrentTier;
}

int PlayerWaterfall::GetCurrentTier(const AdTypeConfig& config) const {
  return config.WaterfallEnabled ? CurrentTier : 0;
}

}
