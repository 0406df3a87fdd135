/*
 * Runs the free coins card, which shows either an offer or a cooldown. Init stores the placement,
 * draws the first state and starts a loop that asks the placement again once a second during a
 * cooldown. That loop leaves the card alone while coins are on offer, so code that uses up an
 * offer has to call UpdateButtonText itself.
 */
#include "mirel/screens/shop/ShopFreeCoinsController.h"

#include "mirel/services/ads/FreeCoinsService.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/missions/CountdownTimerController.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/text/TextKeys.h"
#include "platform/frame/Wait.h"
#include "platform/time/WallClock.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Shop {

static std::string GetRemainingCooldownText(TimeSpan left) {
  return Missions::CountdownTimerController::CreateTimerText(left);
}

void ShopFreeCoinsController::Init(Placement placement, Action onOffer,
                                   std::function<void(const std::string&)> onCooldown) {
  placement_ = std::move(placement);
  UpdateButtonText();
  // The state is read at the time of the press, so one handler serves both looks and the cooldown
  // text is up to date.
  Parts.GetFreeCoinsButton->SetClick([=, this] {
    if (canShowAd_)
      onOffer();
    else
      onCooldown(GetRemainingCooldownText(TimeLeft()));
  });
  DoCountdown().Detach();
}

void ShopFreeCoinsController::UpdateButtonText() {
  bool offered = placement_->CanOfferCoins();
  if (offered)
    ShowOffer(placement_->CoinsAmount(), /*withAd=*/placement_->Enabled());
  else
    ShowCooldown(placement_->CoinsAmount(), TimeLeft());
  // The new state is stored and the signal sent only if it differs from the old one. As canShowAd_
  // starts as false, a first state with an offer counts as a change.
  if (std::exchange(canShowAd_, offered) != offered) OfferChanged.Emit();
}

Task<> ShopFreeCoinsController::DoCountdown() {
  while (true) {
    co_await Seconds(1);
    // The controller may have been destroyed during the wait, so this has to come before any
    // member is touched.
    if (Gone()) co_return;
    if (!canShowAd_) UpdateButtonText();
  }
}

// After the last claim of a day, the next one is possible on the next day.
TimeSpan ShopFreeCoinsController::TimeLeft() const {
  // At 21:30, for example, this gives two and a half hours.
  if (placement_->ClaimLimitReached()) return WallClock::Today().AddDays(1) - WallClock::Now();
  return placement_->RemainingCooldown();
}

void ShopFreeCoinsController::ShowOffer(int coins, bool withAd) {
  SetLook(/*offer=*/true, coins);
  SetTextOrHide(*Parts.SubTitleText, withAd ? Words(TextKey::shop_watch_ads_disclaimer) : Words(""));
  Parts.ButtonText->SetTextKey(withAd ? TextKey::shop_free_coins_button_text : TextKey::coins_collect_button_label);
  Parts.AdIcon->SetActive(withAd);
}

void ShopFreeCoinsController::ShowCooldown(int coins, TimeSpan left) {
  SetLook(/*offer=*/false, coins);
  SetTextOrHide(*Parts.SubTitleText, Words(TextKey::shop_free_coins_couldown));
  Parts.ButtonText->SetText(GetRemainingCooldownText(left));
  Parts.AdIcon->SetActive(false);
}

void ShopFreeCoinsController::SetLook(bool offer, int coins) {
  Find<DsImageSolid>()->SetSolidPreset(offer ? "card-offer" : "card");
  Parts.TitleText->SetText(Filled(TextKey::shop_coins_title, coins));
  Parts.Glitter->SetActive(offer);
  Parts.Pile->SetAlpha(offer ? 1 : 0.55f);
  Parts.ClockIcon->SetActive(!offer);
  Parts.GetFreeCoinsButton->InnerButton().ChangeTo(offer ? "Offer" : "Cooldown");
}

}
