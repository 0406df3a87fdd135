/*
 * Turns what happens to ads and placements into named analytics events and passes them to the hub.
 * Two builder families make the names: "wf_" events describe an ad type or one particular ad, and
 * "plcmt_" events describe a place in the game. The tracking methods pick a word, let a builder
 * fill in the name and parameters, and then choose further receivers with the To... calls. The
 * class keeps no state besides the hub reference, so each event reflects the ad's fields at the
 * moment of the call, and callers must update the ad first.
 */
#include "pelto/ads/AdAnalyticsService.h"

#include "pelto/ads/Advertisement.h"
#include "pelto/ads/PlayerWaterfall.h"
#include "pelto/analytics/AnalyticsService.h"
#include "platform/text/Text.h"

namespace Pelto {

namespace {

// These stand in the order of PlacementEvent.
constexpr std::string_view PlacementWords[] = {
    "ofr_show_count", "ofr_show",       "ofr_fail_not_rdy", "ofr_fail_total",  "ofr_clicked",
    "ofr_skip",       "ofr_skip_load",  "show_count",       "show_fail",       "close_video",
    "rewarded",       "show_aftr_ldng", "rewarded_vdlss",   "show_count_rfsh", "show_rfsh",
};

// Requests for banners are not reported to the game's own server, because there are too many of them.
bool IsFullScreen(AdType type) { return type != AdType::Banner; }

// Blank text is left out, so a missing parameter means that the value was unknown.
void AddText(AnalyticsEvent& event, const char* name, std::string_view text) {
  if (!IsBlank(text)) event.AddParameter(name, text);
}

// For a rewarded ad and the word "clicked" the name becomes "wf_rwd_clicked". ToBi is already
// applied here, so a method that wants to hold back banners has to call it again with a condition.
AnalyticsEvent WaterfallEvent(AdType type, std::string_view word) {
  return AnalyticsEvent(fmt::format("wf_{}_{}", ToWaterfallString(type), word)).ToBi();
}

AnalyticsEvent WaterfallEvent(const Advertisement& ad, std::string_view word) {
  auto& info = ad.AdInfo;
  auto event = WaterfallEvent(ad.AdUnit.Type, word);
  // This assignment replaces the whole parameter list, so it has to come before the AddParameter
  // calls below. A parameter added earlier would be lost.
  event.Parameters = {{"ad_request_id", ad.RequestId},
                      {"ad_unit", ad.AdUnit.Value},
                      {"ad_server", ad.AdUnit.Server},
                      {"ad_currency", "USD"}};
  AddText(event, "ad_ntw", info.NetworkName);
  AddText(event, "ad_creative_id", info.CreativeIdentifier);
  // Revenue starts at -1, which means unknown. Zero is a real value and is reported.
  if (info.Revenue >= 0) event.AddParameter("ad_revenue", info.Revenue);
  AddText(event, "ad_review_creative_id", info.ReviewCreativeIdentifier);
  // Both durations are empty until the load or the show has ended, so events sent before that
  // don't carry them.
  if (ad.LoadDuration) event.AddParameter("ad_load_duration", ad.LoadDuration->TotalSeconds());
  if (ad.ScreenDuration) event.AddParameter("ad_screen_duration", ad.ScreenDuration->TotalSeconds());
  AddText(event, "ad_placement", info.Placement);
  AddText(event, "ad_format", info.AdFormat);
  AddText(event, "ad_network_placement", info.NetworkPlacement);
  AddText(event, "ad_revenue_precision", info.RevenuePrecision);
  AddText(event, "ad_wf_name", info.WaterfallInfo.Name);
  AddText(event, "ad_wf_test_name", info.WaterfallInfo.TestName);
  if (info.WaterfallInfo.LatencyMillis >= 0) event.AddParameter("ad_wf_latency_ms", info.WaterfallInfo.LatencyMillis);
  if (info.ErrorInfo.Code != ErrorCode::Unspecified) event.AddParameter("ad_error_code", int(info.ErrorInfo.Code));
  AddText(event, "ad_error_message", info.ErrorInfo.Message);
  AddText(event, "ad_error_load_failure", info.ErrorInfo.AdLoadFailureInfo);
  return event;
}

// Banner::OnLoadResult sets AttemptToLoad, so once a banner has had its first answer, its "show"
// is reported as "wf_banner_show_rfsh". FullScreenAd doesn't set the flag and keeps the plain
// word.
AnalyticsEvent RefreshableEvent(const Advertisement& ad, std::string word) {
  return WaterfallEvent(ad, ad.AttemptToLoad ? word + "_rfsh" : word);
}

AnalyticsEvent BuildPlacementEvent(std::string_view placement, AdType type, std::string_view word) {
  return AnalyticsEvent(fmt::format("plcmt_{}_{}_{}", ToWaterfallString(type), placement, word)).ToBi();
}

}

void AdAnalyticsService::TrackAdvertisementRequestAdUnit(const Advertisement& ad) {
  // The condition overrides the ToBi call in the builder: it is false for a banner and true for
  // the other types.
  hub_.TrackEvent(RefreshableEvent(ad, "request_adunit").ToBi(IsFullScreen(ad.AdUnit.Type)));
}

void AdAnalyticsService::TrackAdvertisementRequestAdUnitSuccess(const Advertisement& ad) {
  hub_.TrackEvent(RefreshableEvent(ad, "request_adunit_success"));
}

void AdAnalyticsService::TrackAdvertisementShowCount(AdType type) {
  hub_.TrackEvent(WaterfallEvent(type, "show_count").ToBi(IsFullScreen(type)));
}

void AdAnalyticsService::TrackAdvertisementShowFailedNull(AdType type) {
  hub_.TrackEvent(WaterfallEvent(type, "show_failed_null"));
}

void AdAnalyticsService::TrackAdvertisementShowNotReady(const Advertisement& ad) {
  hub_.TrackEvent(WaterfallEvent(ad, "show_not_ready").ToBi(IsFullScreen(ad.AdUnit.Type)));
}

void AdAnalyticsService::TrackAdvertisementShow(const Advertisement& ad, std::string_view waterfallState,
                                                std::optional<double> substitutionGain) {
  bool fullScreen = IsFullScreen(ad.AdUnit.Type);
  // This extra event has neither ad type nor parameters. It is sent before the detailed one, and
  // not for banners.
  if (fullScreen) hub_.TrackEvent(AnalyticsEvent("ad_show").ToAppsflyer());

  auto event = RefreshableEvent(ad, "show");
  // Only an interstitial can stand in for a rewarded ad. A gain of 0.02 gives flag 1 and delta
  // 0.02, and no gain gives 0 and 0. A gain of exactly 0 still sets the flag, because the test is
  // whether the optional holds a value.
  if (ad.AdUnit.Type == AdType::Inter) {
    event.AddParameter("substitution_flag", substitutionGain ? 1 : 0);
    event.AddParameter("delta_revenue", substitutionGain.value_or(0));
  }
  // The floor is in dollars for a thousand impressions, whereas "ad_revenue" is for one
  // impression, so the two can't be compared directly.
  event.AddParameter("ad_wf_bid_floor", ad.AdUnit.Floor);
  event.AddParameter("winner_ad_unit_name", ad.AdUnit.Value);
  AddText(event, "ad_units_state", waterfallState);
  hub_.TrackEvent(event.ToAppsflyer(fullScreen));
}

void AdAnalyticsService::TrackAdvertisementShowSdk(const Advertisement& ad) {
  hub_.TrackEvent(RefreshableEvent(ad, "show_sdk"));
}

void AdAnalyticsService::TrackAdvertisementShowSdkFailed(const Advertisement& ad) {
  hub_.TrackEvent(WaterfallEvent(ad, "show_sdk_failed").ToSmartlook());
}

// Sends up to two events. The "wf_" event goes out even if the revenue is unknown, but the
// impression event needs an amount, so a negative revenue ends the method before it.
void AdAnalyticsService::TrackAdvertisementRevenuePaid(const Advertisement& ad) {
  hub_.TrackEvent(WaterfallEvent(ad, "revenue"));
  auto& info = ad.AdInfo;
  if (info.Revenue < 0) return;
  AnalyticsEvent impression("ad_impression",
                            {{"currency", "USD"}, {"value", info.Revenue}, {"ad_ntw", info.NetworkName}});
  hub_.TrackEvent(impression.ToAppsFlyerAdRevenue());
}

void AdAnalyticsService::TrackAdvertisementClicked(const Advertisement& ad) {
  hub_.TrackEvent(WaterfallEvent(ad, "clicked"));
}

void AdAnalyticsService::TrackAdvertisementClosed(const Advertisement& ad) {
  hub_.TrackEvent(WaterfallEvent(ad, "closed"));
}

void AdAnalyticsService::TrackCascataRewarded(const Advertisement& ad) {
  hub_.TrackEvent(WaterfallEvent(ad, "rewarded"));
}

void AdAnalyticsService::TrackTierUpdated(AdType type, const WaterfallMaxSegment& lastBoot,
                                          const WaterfallMaxSegment& current) {
  auto event = WaterfallEvent(type, "tier_updated");
  event.AddParameter("ad_wf_name_original", lastBoot.ToAnalyticsString());
  event.AddParameter("ad_wf_name_modified", current.ToAnalyticsString());
  hub_.TrackEvent(event.ToBi(IsFullScreen(type)));
}

void AdAnalyticsService::TrackPlacement(PlacementEvent what, std::string_view placement, AdType type) {
  // The enumerator's number is the index into PlacementWords, so a new enumerator needs its word
  // at the same position. OfferFailNotReady is 2 and selects "ofr_fail_not_rdy".
  hub_.TrackEvent(BuildPlacementEvent(placement, type, PlacementWords[int(what)]));
}

// The plain word "show" has no entry in PlacementWords, so this event can't be sent through
// TrackPlacement. It has its own method because interstitials also carry the substitution flag.
void AdAnalyticsService::TrackPlacementShow(std::string_view placement, AdType type, bool substitutionFlag) {
  auto event = BuildPlacementEvent(placement, type, "show");
  if (type == AdType::Inter) event.AddParameter("substitution_flag", substitutionFlag ? 1 : 0);
  hub_.TrackEvent(event);
}

}
