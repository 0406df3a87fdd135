/*
 * Keeps the coin label in step with the wallet through three numbers: balance_ is the latest known
 * amount, goal_ the one the label is heading for, and shown_ the one it displays. A report changes
 * balance_ at once, but the label follows only when AnimateOnWalletChange or SetWalletChange moves
 * goal_.
 */
#include "mirel/widgets/header/WalletHeaderController.h"

#include "mirel/services/coins/WalletService.h"
#include "mirel/services/locale/NumberWords.h"
#include "pelto/effects/GlintraUfoGenerator.h"
#include "pelto/ui/TextController.h"
#include "platform/motion/Animate.h"

namespace Mirel {

void WalletHeaderController::Init(Coins::WalletService& wallet, Action onClick) {
  ShopButton->SetClick(std::move(onClick));
  balance_ = wallet.Coins();
  SetWalletChange();
  wallet.WalletChange.Subscribe(
      *this, [this](int coins, bool collect, bool silent) { OnWalletChange(coins, /*show=*/!collect && !silent); });
}

void WalletHeaderController::OnWalletChange(int coins, bool show) {
  balance_ = coins;
  if (show) AnimateOnWalletChange();
}

void WalletHeaderController::AnimateOnWalletChange(int newCoin, int coinsInFlight) {
  // The wallet's later report replaces balance_ with its total, so coins added here early aren't
  // counted twice: 100 + 20 gives 120, and a report of 120 changes nothing.
  balance_ += newCoin;
  int before = std::exchange(goal_, balance_);
  if (goal_ > before) Run(CountAfterFlight(coinsInFlight));
  if (goal_ < before) Count();
}

void WalletHeaderController::SetWalletChange() {
  count_.Kill();
  goal_ = balance_;
  Show(goal_);
}

Task<> WalletHeaderController::CountAfterFlight(int coinsInFlight) {
  FlyingCoins->StartUfos(coinsInFlight);
  co_await FlyingCoins->FirstTargetReached();
  Count();
}

void WalletHeaderController::Count() {
  count_.Kill();
  auto show = [this](double now) { Show(int(std::lround(now))); };
  // Starts from shown_, so a count that was interrupted at 115 goes on from there.
  count_ = Animate(*this).Between<float>(shown_, goal_, 0.7f, show).OnComplete([this] { Show(goal_); });
  Icon->Place.SetScale(1.35f);
  Animate(Icon).Scale(1, 0.3f);
}

void WalletHeaderController::Show(int coins) {
  shown_ = coins;
  Amount->SetText(NumberWords(coins));
}

}
