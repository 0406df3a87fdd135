/*
 * Runs the dialog for a player with too few coins. It leads to the shop, to an ad that unlocks the
 * item, or back without either. Each way out goes through CloseThen, so what follows starts after
 * the dialog has closed.
 */
#include "mirel/services/ads/AdService.h"
#include "mirel/services/coins/CoinsSinkService.h"
#include "mirel/widgets/ads/ShowAdsUtil.h"
#include "mirel/widgets/coins/CostModals.h"
#include "mirel/widgets/routes/ShopSceneData.h"

namespace Mirel::Dialogs {

void NoCoinsModalController::Init(Ref<IGenericSceneManager> screen, Coins::CoinsSink sink, Coins::OnSpend onUnlock,
                                  Action onSkip) {
  auto skip = [this, onSkip] { CloseThen(onSkip); };
  // An earned ad counts as watched, with no coins spent. The test for an empty `onUnlock` is
  // needed because binding arguments to it would hide that it is empty.
  auto unlock = [this, onUnlock] {
    CloseThen(onUnlock ? Action(std::bind_front(onUnlock, /*watchedAd=*/true, /*spentCoins=*/false)) : nullptr);
  };
  CloseButton->SetSingleClick(skip);

  PurchaseButton->SetClick([this, screen] { GoToShopScene(screen); });

  auto rewarded = Scene->GetService<Ads::AdService>().GetAlternativeRewardedService(sink.Type);
  ViewAdButton->SetActive(Scene->GetService<Coins::CoinsSinkService>().CanShowRewarded(sink.Type));
  // The ad runs on the dialog's own Scene. Leaving the ad early has the same effect as the close
  // button.
  ViewAdButton->SetSingleClick(
      [=, this] { Ads::ShowRewarded(rewarded, *Scene, {.OnEarned = unlock, .OnSkip = skip}); });
}

void NoCoinsModalController::GoToShopScene(Ref<IGenericSceneManager> screen) {
  Scene->GetService<Ads::AdService>().GetBannerService(Ads::MirelBannerType::Puzzle)->Hide();
  // The lambda holds `screen` and not the dialog, which has closed by the time the shop is pushed.
  CloseThen([screen] { screen->PushScene(ShopSceneData()); });
}

LegacyModalSceneData NoCoins(IGenericSceneManager& screen, Coins::CoinsSink sink, Coins::OnSpend onUnlock,
                             Action onSkip) {
  // `screen` is wrapped in a Ref, since capturing the reference with `=` would mean copying the
  // screen itself.
  return {"NoCoinsModal", NoCoinsTemplate,
          [=, screen = Ref(screen)](NoCoinsModalController& dialog) { dialog.Init(screen, sink, onUnlock, onSkip); }};
}

}
