/*
 * Sets up the row of buttons that asks for a payment: free, with coins or with an ad. SetupLayout
 * connects each button to the answer it stands for, picks a layout from the puzzle and the ad
 * settings, and lets Show apply it. No coins are taken here; the wallet is only asked whether they
 * would be enough.
 */
#include "mirel/widgets/coins/CostButtonLayoutController.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/coins/CoinsSinkService.h"
#include "mirel/services/coins/WalletService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/widgets/scene/IGenericSceneManager.h"

namespace Mirel::Dialogs {

using enum CostButtonLayoutType;
using Coins::CostConfirmationResult;

namespace {

// A play test wins over the ad settings. Without a puzzle the result is never Free.
CostButtonLayoutType GetLayoutType(IGenericSceneManager& screen, const BasePuzzle* puzzle) {
  if (puzzle && puzzle->IsPlayTest()) return Free;
  auto& rewarded = screen.GetService<Config::ConfigService>().Config().Ads.Rewarded;
  return rewarded.RewardedPowerUpPlacement.Enabled ? Default : OnlyCoins;
}

}

void CostButtonLayoutController::SetupLayout(IGenericSceneManager& screen, const Coins::CoinsSink& sink,
                                             CostAnswer answer, std::shared_ptr<const BasePuzzle> puzzle) {
  FreeButton->SetClick(std::bind_front(answer, CostConfirmationResult::PlayTest));
  CoinButton->SetClick(std::bind_front(answer, CostConfirmationResult::Coin));
  RewardedButton->SetClick(std::bind_front(answer, CostConfirmationResult::Ads));

  auto layout = GetLayoutType(screen, puzzle.get());
  bool affordable = screen.GetService<Coins::WalletService>().CanSpendCoins(sink.CoinsValue);
  Show(layout, sink.CoinsValue, affordable);
  // The cover is only for a power-up that is too expensive while an ad is offered too. At a price
  // of 100 with 40 coins, the coin button shows "100" but is disabled, the ad button works, and a
  // press on the cover is counted.
  if (layout != Default || affordable || !puzzle) return;

  UnaffordableArea->SetActive(true);
  // `sink` and `puzzle` are captured by value, because the press comes after SetupLayout has
  // returned.
  UnaffordableArea->SetClick([&analytics = screen.GetService<Analytics::MirelAnalyticsService>(), sink, puzzle] {
    analytics.powerup_unable(Coins::CoinsSinkService::GetPowerUpAnalyticsType(sink.Type), *puzzle);
  });
}

// Coins and ads are independent: `affordable` disables the coin button but never hides it, and
// doesn't touch the ad button.
void CostButtonLayoutController::Show(CostButtonLayoutType layout, int cost, bool affordable) {
  FreeButton->SetActive(layout == Free);
  CoinButton->SetActive(layout != Free);
  RewardedButton->SetActive(layout == Default);
  CoinButton->SetLabel(std::to_string(cost));
  CoinButton->SetInteractable(affordable);
}

}
