/*
 * Offers free coins for a rewarded ad, within a daily limit and a cooldown. The constructor puts
 * its own check and callback into the placement, and both work on the shared claims record. The
 * callback counts the claim for an ad that starts, and Show does so if none starts.
 */
#include "mirel/services/ads/FreeCoinsService.h"

#include "mirel/services/ads/GlobalPlayerAds.h"
#include "platform/time/WallClock.h"

namespace Mirel::Ads {

SwitchRewardedShopFreeCoinsService::SwitchRewardedShopFreeCoinsService(Placement placement, AdManagers managers,
                                                                       RewardedSwitch rules, Claims claims)
    : SwitchRewardedService(std::move(placement), std::move(managers), rules), claims_(std::move(claims)) {
  placement_.ShouldShow = [this] { return CanOfferCoins(); };
  // `countAd` is a copy of the callback being replaced, so the ad itself is still counted. An ad
  // closed early is no claim, and the player can try again.
  placement_.OnMediationShowCallback = [this, countAd = placement_.OnMediationShowCallback](AdResult result) {
    countAd(result);
    if (result.Watched || result.FailedToShow) CountClaim();
  };
}

bool SwitchRewardedShopFreeCoinsService::ClaimLimitReached() const {
  return claims_.Record->GetFreeCoinsDailyCount() >= claims_.Rules.DailyLimit;
}

TimeSpan SwitchRewardedShopFreeCoinsService::RemainingCooldown() const {
  if (ClaimLimitReached()) return TimeSpan::Zero;
  auto sinceLastClaim = DateTimeOffset(WallClock::Now()) - claims_.Record->LastFreeCoinsTimeStamp;
  if (sinceLastClaim < TimeSpan::Zero) return TimeSpan::Zero;  // the clock was set back since the last claim
  // With a cooldown of 30 minutes, a claim 10 minutes ago leaves 20, and one 40 minutes ago leaves
  // zero.
  return std::max(claims_.Rules.Cooldown - sinceLastClaim, TimeSpan::Zero);
}

bool SwitchRewardedShopFreeCoinsService::Show(std::function<void(bool)> onEnd) {
  bool started = SwitchRewardedService::Show(std::move(onEnd));
  if (!started) CountClaim();
  return started;
}

// Checks neither limit nor cooldown, so a caller of ShowWithoutAd has to ask CanOfferCoins first.
void SwitchRewardedShopFreeCoinsService::CountClaim() {
  claims_.Record->RefreshFreeCoinsTimeStamp();
  claims_.SaveRecord();
}

}
