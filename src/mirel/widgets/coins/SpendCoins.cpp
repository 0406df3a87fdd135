/*
 * Charges coins for a sink and tells the caller how it ended. SpendCoins starts the coroutine
 * Spend, which settles the price, checks the wallet and has Charge make the purchase. If the
 * balance is too low, before the charge or after a failed one, OfferAlternative turns to a
 * rewarded ad or the dialog about missing coins. The outcome comes back through the callbacks in
 * Spending, not through a return value.
 */
#include "mirel/widgets/coins/SpendCoins.h"

#include "mirel/services/ads/AdService.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/coins/CoinsSinkService.h"
#include "mirel/services/coins/WalletService.h"
#include "mirel/widgets/ads/ShowAdsUtil.h"
#include "mirel/widgets/coins/CostDialogs.h"
#include "mirel/widgets/dialogs/LegacyModalScene.h"
#include "mirel/widgets/loading/ShowLoading.h"

namespace Mirel::Coins {

namespace {

// Tries a rewarded ad first. If none is shown, a sink marked with HasAlternativeAd still lets the
// player go on, with both flags false; other sinks open the dialog about missing coins.
void OfferAlternative(IGenericSceneManager& screen, const CoinsSink& sink, const Spending& spending) {
  Ads::RewardedOutcomes outcomes{
      .OnEarned = std::bind_front(spending.OnSpend, /*watchedAd=*/true, /*spentCoins=*/false),
      .OnSkip = spending.OnSkip,
      .OnNoAd = std::bind_front(spending.OnSpend, /*watchedAd=*/false, /*spentCoins=*/false)};
  auto rewarded = screen.GetService<Ads::AdService>().GetAlternativeRewardedService(sink.Type);
  if (Ads::TryShowRewarded(rewarded, screen, spending.WaitForAd, outcomes)) return;
  if (sink.HasAlternativeAd) return outcomes.OnNoAd();

  // The callbacks are copied, because the dialog stays open after this function has returned and
  // `spending` may be gone.
  auto skip = [onSkip = spending.OnSkip, onExit = spending.OverlayExitCallback] {
    if (onSkip) onSkip();
    if (onExit) onExit();
  };
  screen.LegacyPushOverlay(Dialogs::NoCoins(screen, sink, spending.OnSpend, skip));
}

// The parameters are taken by value, so that the coroutine owns them across its waits. A specific
// purchase method isn't given the price.
Task<ServiceResponse<>> Charge(Ref<WalletService> wallet, Spending spending, int price) {
  if (spending.SpecificPurchaseMethod) co_return co_await spending.SpecificPurchaseMethod();
  co_return co_await wallet->SpendCoins(price);
}

Task<> Spend(Ref<IGenericSceneManager> screen, Spending spending) {
  Ref wallet = screen->GetService<WalletService>();
  Ref analytics = screen->GetService<Analytics::MirelAnalyticsService>();
  auto sink = screen->GetService<CoinsSinkService>().GetCoinsSink(spending.SinkType);
  // With a usual price of 50, a Price of 30 charges 30, while 0 or less charges 50.
  int price = spending.Price > 0 ? spending.Price : sink.CoinsValue;

  LoadingManager::Key loading;
  if (!spending.SkipLoading) loading = co_await Loading::Cover(screen->GetApplication());
  if (!wallet->CanSpendCoins(price)) {
    // The overlay is lifted before an ad or dialog is offered. With SkipLoading the key is empty
    // and there is nothing to lift.
    loading.reset();
    co_return OfferAlternative(*screen, sink, spending);
  }

  auto response = co_await Charge(wallet, spending, price);
  loading.reset();
  if (response.Ok()) {
    // The screen may have closed during the charge. The callback is then skipped, but the spending
    // is still logged, since the coins are gone.
    if (screen) spending.OnSpend(/*watchedAd=*/false, /*spentCoins=*/true);
    analytics->currency_spent(sink.Type, price, spending.Puzzle.get());
  } else if (screen && !wallet->CanSpendCoins(price)) {
    OfferAlternative(*screen, sink, spending);
  } else if (screen && spending.OnNetworkError && !spending.SpecificPurchaseMethod) {
    spending.OnNetworkError(response);
  }
}

}

void SpendCoins(IGenericSceneManager& screen, Spending spending) {
  if (!spending.OnSpend) spending.OnSpend = [](bool, bool) {};
  // Detached, so this returns without waiting for the purchase to end, and the callbacks may come
  // later.
  Spend(screen, std::move(spending)).Detach();
}

// Leaves Price at 0, which means the usual price of the sink, and asks the server without a
// loading overlay.
void SpendPowerUpCoins(IGenericSceneManager& screen, CoinsSinkType sink, std::shared_ptr<const BasePuzzle> puzzle,
                       OnSpend onSpend, std::function<void()> onSkip, OnNetworkError onNetworkError) {
  SpendCoins(screen, {.SinkType = sink,
                      .Puzzle = std::move(puzzle),
                      .SkipLoading = true,
                      .OnSpend = std::move(onSpend),
                      .OnSkip = std::move(onSkip),
                      .OnNetworkError = std::move(onNetworkError)});
}

}
