/*
 * Offers and shows ads for placements through the shared managers, and reports the stages to
 * analytics. Full-screen ads go through ShowFullScreen, which wraps the service's callback in one
 * that the manager gets; banners call their manager directly. The rewarded service may show an
 * interstitial instead, and SubstitutionGain decides that at the moment of the show.
 */
#include "pelto/ads/PlacementServices.h"

#include "pelto/ads/AdAnalyticsService.h"
#include "pelto/ads/AdvertisementManager.h"

namespace Pelto {

using enum PlacementEvent;

BasePlacementService::BasePlacementService(Placement placement, AdManagers managers)
    : placement_(std::move(placement)), managers_(std::move(managers)) {}

void BasePlacementService::Track(PlacementEvent event, AdType type) const {
  // Analytics can be null, because BaseAdService sets it only when a start finds an enabled ad
  // type.
  if (managers_.Analytics) managers_.Analytics->TrackPlacement(event, placement_.Name, type);
}

bool BasePlacementService::ShowFullScreen(AdType type, std::function<void(AdResult)> onClosed,
                                          std::optional<double> substitutionGain) {
  auto& manager = type == AdType::Inter ? *managers_.Interstitial : *managers_.Rewarded;
  bool substitutes = substitutionGain.has_value();
  // The captured shared pointer keeps this object, and with it the manager, alive for as long as
  // the callback exists.
  auto close = [this, kept = shared_from_this(), &manager, substitutes, onClosed](AdResult result) {
    // Only the presence of a gain counts, so a gain of 0 grants the reward too.
    if (substitutes) result.Watched = true;
    placement_.OnMediationShowCallback(result);
    onClosed(result);
    if (!result.FailedToShow) managers_.OnAdShown(*manager.LatestAdShownInfo);
  };

  Track(ShowCount, type);
  if (!manager.Show(placement_.Name, close, substitutionGain)) {
    Track(ShowFail, type);
    return false;
  }
  if (managers_.Analytics) managers_.Analytics->TrackPlacementShow(placement_.Name, type, substitutes);
  return true;
}

bool BannerService::Show() {
  if (!MayShow()) return false;
  // The placement's callback is copied, so that a refresh doesn't depend on this object being
  // alive.
  auto onRefresh = [tell = placement_.OnMediationShowCallback] { tell({}); };
  if (!managers_.Banner->Show(placement_.Name, onRefresh)) {
    Track(ShowFail, AdType::Banner);
    return false;
  }
  // This reports the first display; later refreshes reach only the placement's callback.
  managers_.OnAdShown(*managers_.Banner->LatestAdShownInfo);
  return true;
}

void BannerService::Hide() { managers_.Banner->Hide(); }

bool InterstitialService::TryShow(std::function<void()> onEnd) {
  if (!MayShow()) return false;
  return ShowFullScreen(AdType::Inter, [this, onEnd](AdResult result) {
    // An ad that failed to show isn't tracked as closed, but onEnd is still called so that the
    // game can go on.
    if (!result.FailedToShow) Track(CloseVideo, AdType::Inter);
    if (onEnd) onEnd();
  });
}

SwitchRewardedService::SwitchRewardedService(Placement placement, AdManagers managers, RewardedSwitch rules)
    : BasePlacementService(std::move(placement), std::move(managers)), switch_(rules) {}

bool SwitchRewardedService::CanShowOffer() {
  if (!MayShow()) return false;
  Track(OfferShowCount, AdType::Rwd);

  // A ready interstitial can back the offer only if one of the switch rules is on.
  if (managers_.Rewarded->IsReady() || (Switching() && managers_.Interstitial->IsReady())) {
    Track(OfferShow, AdType::Rwd);
    return true;
  }
  Track(OfferFailNotReady, AdType::Rwd);
  Track(OfferFailTotal, AdType::Rwd);
  return false;
}

void SwitchRewardedService::SkipOffer() {
  if (!Enabled()) return;
  Track(OfferSkip, AdType::Rwd);
  if (auto* ad = managers_.Rewarded->GetAdWithHighestCpm(); ad && ad->IsReady()) Track(OfferSkipLoad, AdType::Rwd);
}

bool SwitchRewardedService::Show(std::function<void(bool)> onEnd) {
  // The click is counted even if the placement may not show an ad now.
  Track(OfferClicked, AdType::Rwd);
  if (!MayShow()) return false;

  auto close = [this, onEnd](AdResult result) {
    if (result.Watched) Track(Rewarded, AdType::Rwd);
    Track(CloseVideo, AdType::Rwd);
    // A failed ad counts as earned, so the player doesn't lose the reward through it.
    if (onEnd) onEnd(result.Watched || result.FailedToShow);
  };
  auto gain = SubstitutionGain();
  return ShowFullScreen(gain ? AdType::Inter : AdType::Rwd, close, gain);
}

std::optional<double> SwitchRewardedService::SubstitutionGain() const {
  auto* rewarded = managers_.Rewarded->GetAdWithHighestCpm();
  auto* interstitial = managers_.Interstitial->GetAdWithHighestCpm();
  if (!interstitial) return std::nullopt;
  // Zero is still a value here: the optional isn't empty, so Show picks the interstitial.
  if (switch_.ShowAlternativeIfNotReady && !(rewarded && rewarded->IsReady())) return 0;
  if (!switch_.ShowAlternativeIfCpmIsLow || !rewarded || rewarded->AdInfo.Revenue < 0) return std::nullopt;

  // With revenues of 0.015 for the interstitial and 0.010 for the rewarded ad, the gain is 0.005
  // and the interstitial is shown. At equal revenues the rewarded ad stays.
  double gain = interstitial->AdInfo.Revenue - rewarded->AdInfo.Revenue;
  return gain > 0 ? std::optional(gain) : std::nullopt;
}

}
