/*
 * Runs the offer of free coins from its first display to the updated wallet. `Init` has to come
 * first, since it stores the screen and header that the other methods use, and then loads the
 * offer. A tap leads to `ClaimFreeCoins` either through a rewarded ad or directly. If loading
 * fails, the pack is hidden and the player can try again, which runs `LoadShop` once more.
 */
#include "mirel/screens/shop/ShopContainerController.h"

#include "mirel/screens/shop/ShopFreeCoinsController.h"
#include "mirel/services/ads/AdService.h"
#include "mirel/services/ads/FreeCoinsService.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/coins/WalletService.h"
#include "mirel/widgets/ads/ShowAdsUtil.h"
#include "mirel/widgets/controls/FeedbackController.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/header/HeaderController.h"
#include "mirel/widgets/header/UfoBagItemVfx.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "mirel/widgets/scene/IGenericSceneManager.h"
#include "pelto/text/TextKeys.h"
#include "platform/log/Log.h"
#include "wire/api/MirelSupportCode.h"

namespace Mirel::Shop {

void ShopContainerController::Init(IGenericSceneManager& screen, HeaderController& header, Action giveUp) {
  screen_ = screen;
  header_ = header;
  giveUp_ = std::move(giveUp);
  LoadShop();
}

void ShopContainerController::LoadShop() {
  try {
    // An earlier attempt that failed has hidden the button, so a new one has to show it again.
    CoinsFreePackButton->Owner().SetActive(true);
    SetupFreeCoins();
  } catch (const std::exception&) {
    Log::Exception(std::current_exception(), "while loading the coins page");
    CoinsFreePackButton->Owner().SetActive(false);
    OfferToTryAgain();
  }
}

void ShopContainerController::OfferToTryAgain() {
  // The page may be gone by the time the player answers the alert, so the callback holds a `Ref`
  // and checks it first.
  auto retry = [page = Ref(*this)] {
    if (!page) return;
    page->screen_->GetService<Analytics::MirelAnalyticsService>().shop_try_again_click();
    page->LoadShop();
  };
  Failure failure{StepCode(Wire::MirelSupportCode::LoadingShop)};
  Alerts::ShowCancelableError(screen_->GetApplication(), failure, retry, giveUp_);
}

void ShopContainerController::SetupFreeCoins() {
  rewardedService_ = screen_->GetService<Ads::AdService>().GetRewardedShopFreeCoinsService();
  rewardedService_->CanShowOffer();  // reports the offer to analytics
  CoinsFreePackButton->Init(
      rewardedService_, [this] { ShowFreeCoinsAd(); },
      [this](const std::string& cooldown) { ShowFreeCoinsCooldownFeedback(cooldown); });
}

void ShopContainerController::ShowFreeCoinsAd() {
  auto claim = [page = Ref(*this)] {
    if (page) page->ClaimFreeCoins().Detach();
  };
  // With ads enabled, the coins are claimed only when the ad reports that they were earned.
  // Otherwise the claim follows at once.
  if (rewardedService_->Enabled()) return Ads::ShowRewarded(rewardedService_, *screen_, {.OnEarned = claim});

  rewardedService_->ShowWithoutAd();
  claim();
}

Task<> ShopContainerController::ClaimFreeCoins() {
  // Comes before the request, so the button's text is brought up to date even if the request
  // fails.
  CoinsFreePackButton->UpdateButtonText();
  // The amount is read before the wait and kept by value, so later changes in the service don't
  // affect this claim.
  auto claim = [&wallet = screen_->GetService<Coins::WalletService>(), coins = rewardedService_->CoinsAmount()] {
    return wallet.GetFreeCoins(coins);
  };
  auto response = co_await Loading::ShowLoading(screen_->GetApplication(), claim, /*canCancel=*/true);
  // After a failure there is nothing new to show, and if the page is gone, its parts can't be used
  // any more.
  if (response.Fail() || Gone()) co_return;

  // The bag item is active only while the header updates, so the three calls have to stay in this
  // order.
  BagItem->SetActive();
  header_->UpdateWalletHeader();
  BagItem->SetInactive();
}

void ShopContainerController::ShowFreeCoinsCooldownFeedback(const std::string& cooldown) {
  Toast->ShowFeedback(Filled(TextKey::shop_free_coins_toast, cooldown), /*seconds=*/2.5f, FeedbackViewColor::Red);
}

}
