#pragma once
#include <optional>

#include "pelto/ads/AdInfo.h"

namespace Pelto {

class AnalyticsService;
class Advertisement;
struct WaterfallMaxSegment;

enum class PlacementEvent {
  OfferShowCount,  // the game checks whether to offer an ad
  OfferShow,
  OfferFailNotReady,
  OfferFailTotal,
  OfferClicked,
  OfferSkip,
  OfferSkipLoad,  // the player declined although an ad was ready
  ShowCount,      // an ad is requested
  ShowFail,       // no ad was ready
  CloseVideo,
  Rewarded,

  // These are for placements that wait for their ad, refresh it, or reward the player without an ad.
  VideoAfterLoading,
  RewardedVideoless,
  ShowCountRefresh,
  ShowRefresh,
};

// Reports events of ads, such as "wf_rwd_show", and of placements, such as "plcmt_rwd_free_coin_ofr_show".
class AdAnalyticsService {
public:
  explicit AdAnalyticsService(AnalyticsService& hub) : hub_(hub) {}

  void TrackAdvertisementRequestAdUnit(const Advertisement&);
  void TrackAdvertisementRequestAdUnitSuccess(const Advertisement&);
  void TrackAdvertisementShowCount(AdType);
  void TrackAdvertisementShowFailedNull(AdType);
  void TrackAdvertisementShowNotReady(const Advertisement&);
  void TrackAdvertisementShow(const Advertisement&, std::string_view waterfallState = {},
                              std::optional<double> substitutionGain = {});
  void TrackAdvertisementShowSdk(const Advertisement&);
  void TrackAdvertisementShowSdkFailed(const Advertisement&);
  void TrackAdvertisementRevenuePaid(const Advertisement&);
  void TrackAdvertisementClicked(const Advertisement&);
  void TrackAdvertisementClosed(const Advertisement&);
  void TrackCascataRewarded(const Advertisement&);
  void TrackTierUpdated(AdType, const WaterfallMaxSegment& lastBoot, const WaterfallMaxSegment& current);

  void TrackPlacement(PlacementEvent, std::string_view placement, AdType);
  void TrackPlacementShow(std::string_view placement, AdType, bool substitutionFlag);

private:
  AnalyticsService& hub_;
};

}
