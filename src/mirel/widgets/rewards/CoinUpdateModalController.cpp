/*
 * Pays out one waiting grant of coins, either as it is or multiplied after an ad. Init decides
 * once whether the multiplier is on offer. Collect claims, animates and closes; Multiply claims
 * with the multiplier and leaves the dialog open with the new amount, so that a later Collect only
 * has to animate and close. Both go through Claim, where claiming_ admits a single claim and
 * claimed_ records its success.
 */
#include "mirel/widgets/rewards/CoinUpdateModalController.h"

#include "mirel/services/coins/WalletService.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Dialogs {

namespace {

using enum Wire::ReceivableSourceId;

bool CanDouble(const Coins::Receivable& grant) {
  auto source = grant.IndiceOrigem;
  // Only these three sources can be multiplied, and a multiplier of 1 would add nothing.
  return (source == LevelUp || source == Mission || source == OldPlayerLevelUp) && grant.Multiplicador > 1;
}

TextKey DescriptionKey(Wire::ReceivableSourceId source) {
  if (source == LevelUp || source == Mission) return TextKey::coins_earn_modal_description_claim_achievement;
  if (source == PiggyBank) return TextKey::coins_earn_modal_description_claim_feed_full;
  return TextKey::coins_earn_modal_description;
}

}

void CoinUpdateModalController::Init(CoinUpdateModalContext context) {
  context_ = std::move(context);
  auto& rewarded = context_.RewardedService;
  // The null check has to stand before Enabled(). When showDouble_ is true, there is therefore a
  // service, which Claim relies on when it calls SkipOffer.
  showDouble_ = CanDouble(context_.Receivable) && rewarded && rewarded->Enabled();
  if (showDouble_) rewarded->CanShowOffer();  // reports the offer to analytics
  Describe(context_.Receivable, showDouble_);
  BindButtons(rewarded);
}

void CoinUpdateModalController::Describe(const Coins::Receivable& grant, bool showDouble) {
  View->Init(showDouble);
  View->Title->SetTextKey(TextKey::coins_earn_modal_title);
  View->Subtitle->SetText(Filled(DescriptionKey(grant.IndiceOrigem), grant.Valor));
  SetCoinText(grant.Valor);
}

void CoinUpdateModalController::SetCoinText(int value) {
  View->CoinAmount.Text->SetText(Filled(TextKey::coins_earn_modal_value, value));
}

Task<bool> CoinUpdateModalController::Claim(bool useMultiplier) {
  // exchange sets the flag and returns its old value, so a second call, such as Collect during
  // Multiply's request, ends here before it sends anything.
  if (std::exchange(claiming_, true)) co_return false;
  if (showDouble_ && !useMultiplier) context_.RewardedService->SkipOffer();

  Ref wallet = Scene->GetService<Coins::WalletService>();
  while (true) {
    auto response = co_await Loading::Attempt([&] { return wallet->CollectCoins(context_.Receivable, useMultiplier); });
    if (response.Ok()) break;
    if (Gone()) co_return false;
    co_await Loading::AskToRetry(Scene->GetApplication(), response, /*canCancel=*/false);
  }
  claimed_ = true;
  co_return true;
}

Task<> CoinUpdateModalController::Collect() {
  // After Multiply the coins are already claimed, and a grant below 1 coin with an offer needs no
  // request. In both cases the animation and the callback still run. A grant of 0 without an offer
  // is claimed as usual.
  bool nothingToClaim = claimed_ || (showDouble_ && context_.Receivable.Valor < 1);
  // False means that another claim has started or that the dialog is gone, so this call must not
  // close it.
  if (!nothingToClaim && !co_await Claim(/*useMultiplier=*/false)) co_return;
  co_await View->Collect(context_.UpdateWalletAction);
  CloseThen(context_.Callback);
}

Task<> CoinUpdateModalController::Multiply() {
  if (!co_await Claim(/*useMultiplier=*/true)) co_return;

  // Claim returns no amount, so the total to show is worked out from the grant.
  int amount = Coins::MultipliedValue(context_.Receivable);
  // The texts change inside the callback, while the picture is scaled to 0, so the new total
  // appears together with the returning picture.
  co_await View->DoubleCoins([this, amount] {
    View->Title->SetText(Filled(TextKey::coins_double_earn_modal_title, amount));
    View->Subtitle->SetText(Filled(TextKey::coins_double_earn_modal_description, amount));
  });
  // SetCoinText is virtual, so a derived dialog that shows the amount in its own way gets each
  // step of the count as well.
  View->AnimCoinNumber(context_.Receivable.Valor, amount, [this](int now) { SetCoinText(now); });
}

const Template<CoinUpdateModalController> CoinUpdateTemplate = AddRewardModal<CoinUpdateModalController>;

LegacyModalSceneData CoinUpdate(CoinUpdateModalContext context) {
  return {"CoinUpdateModal", CoinUpdateTemplate,
          [context](CoinUpdateModalController& dialog) { dialog.Init(context); }};
}

}
