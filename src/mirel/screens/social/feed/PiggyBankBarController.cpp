/*
 * Shows how full the piggy bank is and lets the player collect its coins. Describe draws a given
 * state, and UpdatePiggyBank does the same after any flying coins have arrived. Collecting goes
 * from Claim, through an ad if there is one, to ReceiveRewarded, which claims the coins from the
 * service, shows the new state and then offers the coins in a dialog. Init must run first, as it
 * sets the services that all of this uses.
 */
#include "mirel/screens/social/feed/PiggyBankBarController.h"

#include "mirel/services/ads/AdService.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/coins/WalletService.h"
#include "mirel/services/locale/NumberWords.h"
#include "mirel/widgets/ads/ShowAdsUtil.h"
#include "mirel/widgets/controls/LevelBarVfx.h"
#include "mirel/widgets/header/HeaderController.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "mirel/widgets/rewards/CoinUpdateModalController.h"
#include "mirel/widgets/tabs/TabScene.h"
#include "pelto/effects/GlintraUfoGenerator.h"
#include "pelto/ui/TextController.h"
#include "platform/motion/Animate.h"

namespace Mirel::Social {

namespace {

constexpr int CoinsInFlight = 5;

}

void PiggyBankBarController::Init(Tabs::TabScene& scene) {
  scene_ = scene;
  bank_ = scene.GetService<Coins::PiggyBankService>();
  rewarded_ = scene.GetService<Ads::AdService>().GetPiggyBankPlacementService();
  collectButton_->SetClick([this] { Claim(); });
  tooltipButton_->SetClick([this] { explanation_->SetActive(!explanation_->IsSetActive()); });
  Describe(bank_->GetPiggyBank().value(), rewarded_->Enabled());
}

void PiggyBankBarController::Describe(const Coins::PlayerPiggyBank& bank, bool withAd) {
  coins_->SetText(NumberWords(bank.Coins));
  size_->SetText(fmt::format("/{}", bank.Size));
  // With 30 of 120 coins the fraction is 0.25. A size of 0 can't be divided by and counts as full,
  // which also keeps the button enabled.
  float fraction = bank.Size > 0 ? std::clamp(float(bank.Coins) / float(bank.Size), 0.0f, 1.0f) : 1;
  // The exchange hands over the old fraction and stores the new one, so a change from 30 to 60 of
  // 120 coins moves the bar from 0.25 to 0.5.
  bar_->GainXp(std::exchange(currentBarPercentage_, fraction), fraction);
  collectButton_->SetInteractable(fraction > 0);
  adIcon_->SetActive(withAd);
}

// Several updates may wait for the same flight, and the first to continue can start another. That
// is why the wait is a loop and not a single test.
Task<> PiggyBankBarController::UpdatePiggyBank(Coins::PlayerPiggyBank bank, Ref<Node> from) {
  while (!flight_.Done()) co_await flight_;
  if (from) {
    co_await (flight_ = FlyUfos(CoinUfo, from, *pig_, CoinsInFlight));
    pig_->Place.SetScale(1.25f);
    Animate(pig_).Scale(1, 0.3f);
  }
  Describe(bank, rewarded_->Enabled());
}

// The player gets the coins unless the ad was closed early.
void PiggyBankBarController::Claim() {
  // An ad can outlast this bar, so the callback holds a Ref and checks it before use.
  auto receive = [bar = Ref(*this)] {
    if (bar) bar->ReceiveRewarded().Detach();
  };
  if (!rewarded_->Enabled()) return receive();
  Ads::TryShowRewarded(rewarded_, *scene_, /*waitForAd=*/true, {.OnEarned = receive, .OnNoAd = receive});
}

Task<> PiggyBankBarController::ReceiveRewarded() {
  auto& analytics = scene_->GetService<Analytics::MirelAnalyticsService>();
  // Asked before the claim, since the claim changes how full the bank is.
  auto* origin = bank_->IsFull() ? "PigbankFull" : "PigbankPartial";
  auto claim = co_await Loading::ShowLoading(scene_->GetApplication(), [this] { return bank_->Claim(); });
  // Logged before the Gone check, so the coins are counted even if the player has left the page
  // meanwhile.
  analytics.currency_received(origin, claim.Data.Reward.Coins);
  if (Gone()) co_return;
  auto loading = co_await Loading::Cover(scene_->GetApplication());  // the coins of a like may still fly
  co_await UpdatePiggyBank(claim.Data.PiggyBank);
  loading->Hide();
  OfferCoins();
}

void PiggyBankBarController::OfferCoins() {
  auto* grant = scene_->GetService<Coins::WalletService>().GetBySourceId(Coins::ReceivableSourceId::PiggyBank);
  if (!grant) return;
  // Captures the header itself and not this, so the dialog doesn't depend on the bar.
  auto updateWallet = [header = scene_->Header] { header->UpdateWalletHeader(); };
  scene_->LegacyPushOverlay(Dialogs::CoinUpdate({.Receivable = *grant, .UpdateWalletAction = updateWallet}));
}

}
