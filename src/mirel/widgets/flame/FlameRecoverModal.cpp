/*
 * Lets the player buy back a lost streak with coins or an ad, or give it up. Both payments meet in
 * Recover, which asks the server through BuyBack and closes the dialog only on success. Without
 * enough coins, the dialog closes and ShowNoCoins takes over on the screen below, where a failure
 * leads back to a new offer. Giving up goes through a second dialog, which has to hear from the
 * server before the first one closes.
 */
#include "mirel/widgets/flame/FlameRecoverModal.h"

#include "mirel/services/ads/AdService.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/coins/CoinsSinkService.h"
#include "mirel/services/coins/WalletService.h"
#include "mirel/services/flame/FlameService.h"
#include "mirel/widgets/ads/ShowAdsUtil.h"
#include "mirel/widgets/coins/CostButtonLayoutController.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Flame {

using Analytics::CostType, Analytics::MirelAnalyticsService;

namespace {

// `coins` is 0 if the player has watched an ad. Returns false if the player gives up after a failed call.
Task<bool> BuyBack(Ref<IGenericSceneManager> screen, int coins, bool triedToReject) {
  Ref flames = screen->GetService<FlameService>();
  Ref analytics = screen->GetService<MirelAnalyticsService>();
  // Read before the recovery, so the report tells how long the flame was out at that point.
  int daysOut = flames->QuantidadeDiasApagada();

  auto recover = [=] { return flames->FlameRecover(coins); };
  auto response = co_await Loading::ShowLoading(screen->GetApplication(), recover, /*canCancel=*/true);
  if (response.Ok())
    analytics->RecoverFlame(triedToReject, coins > 0 ? CostType::Coins : CostType::Rwd, coins, daysOut);
  co_return response.Ok();
}

// Pushes a new dialog, in which offerAccepted_ and triedToReject_ start as false again.
void OfferAgain(const RecoveryOffer& offer) {
  offer.Screen->LegacyPushOverlay(
      Dialogs::FlameRecoverModal(*offer.Screen, offer.ConfirmFlameRecover, offer.SkipFlameRecover));
}

// Takes the offer by value, because the coroutine goes on after the caller's callback has ended.
Task<> BuyBackWithoutDialog(RecoveryOffer offer, int coins, bool triedToReject) {
  if (!co_await BuyBack(offer.Screen, coins, triedToReject)) co_return OfferAgain(offer);
  if (offer.ConfirmFlameRecover) offer.ConfirmFlameRecover();
}

void ShowNoCoins(const RecoveryOffer& offer, const Coins::CoinsSink& sink, bool triedToReject) {
  auto unlock = [=](bool, bool) {
    // Runs on the screen, as the recovery dialog has already closed by now.
    offer.Screen->StartRoutine(BuyBackWithoutDialog(offer, sink.CoinsValue, triedToReject));
  };
  offer.Screen->LegacyPushOverlay(Dialogs::NoCoins(*offer.Screen, sink, unlock, [offer] { OfferAgain(offer); }));
}

Task<> GiveUpStreak(Ref<Dialogs::BaseLegacyModal> dialog, Action onGivenUp) {
  Ref flames = dialog->Scene->GetService<FlameService>();
  auto decline = [=] { return flames->FlameCancelRecover(); };
  auto response = co_await Loading::ShowLoading(dialog->Scene->GetApplication(), decline, /*canCancel=*/true);
  // Leaves the confirmation open after a failed call, so the player can try again. Nothing is
  // reported and onGivenUp doesn't run.
  if (response.Fail()) co_return;

  dialog->Scene->GetService<MirelAnalyticsService>().RecoverFlameRejected();
  dialog->CloseThen(onGivenUp);
}

}

void FlameRecoverModalController::Init(RecoveryOffer offer) {
  offer_ = std::move(offer);
  sink_ = Scene->GetService<Coins::CoinsSinkService>().GetCoinsSink(Coins::CoinsSinkType::RecoverChama);

  Describe(Scene->GetService<FlameService>().SequenciaRecuperavel());
  Parts.CloseButton->SetClick([this] { AskToGiveUp(); });
  Parts.Buttons->SetupLayout(*Scene, sink_, [this](Coins::CostConfirmationResult answer) { OnAnswer(answer); });
  if (!Scene->GetService<Ads::AdService>().GetRecoverChamaPlacementService()->Enabled())
    Parts.Buttons->RewardedButton->SetActive(false);
}

void FlameRecoverModalController::Describe(int lostStreak) { Parts.BodyText->SetVariables(lostStreak); }

void FlameRecoverModalController::OnAnswer(Coins::CostConfirmationResult answer) {
  // exchange sets the flag and returns its old value: the first answer gets false and goes on, a
  // second one gets true and stops. Each path that leaves the dialog open without a recovery must
  // reset the flag, or its buttons stay dead.
  if (std::exchange(offerAccepted_, true)) return;
  if (answer == Coins::CostConfirmationResult::Ads) return PayWithAd();
  PayWithCoins();
}

// If there is no ad, the player gets the streak back all the same.
void FlameRecoverModalController::PayWithAd() {
  // An ad costs 0 coins, which also makes BuyBack report the reward as the means of payment.
  auto recover = [this] { Run(Recover(0)); };
  Ads::RewardedOutcomes outcomes{.OnEarned = recover, .OnSkip = [this] { offerAccepted_ = false; }, .OnNoAd = recover};
  auto placement = Scene->GetService<Ads::AdService>().GetRecoverChamaPlacementService();
  // False means that no outcome will follow to release the flag, so it is released here.
  if (!Ads::TryShowRewarded(placement, *Scene, /*waitForAd=*/true, outcomes)) offerAccepted_ = false;
}

// Checks the wallet before the server is asked. If the coins don't suffice, bind_front copies the
// offer, the price and triedToReject_, since they are needed after this dialog has closed.
void FlameRecoverModalController::PayWithCoins() {
  if (Scene->GetService<Coins::WalletService>().CanSpendCoins(sink_.CoinsValue))
    Run(Recover(sink_.CoinsValue));
  else
    CloseThen(std::bind_front(ShowNoCoins, offer_, sink_, triedToReject_));
}

// On success offerAccepted_ stays true, which blocks further answers while the dialog closes.
Task<> FlameRecoverModalController::Recover(int coins) {
  if (co_await BuyBack(*Scene, coins, triedToReject_))
    CloseThen(offer_.ConfirmFlameRecover);
  else
    offerAccepted_ = false;
}

void FlameRecoverModalController::AskToGiveUp() {
  // The streak can't be given up while a payment is under way.
  if (offerAccepted_) return;
  // Stays true if the player returns from the confirmation, so a later purchase is reported as one
  // after an attempt to reject.
  triedToReject_ = true;
  Scene->LegacyPushOverlay(Dialogs::FlameRecoverCancelModal([this] { CloseThen(offer_.SkipFlameRecover); }));
}

Dialogs::BasicModalController::Content CancelRecoverContent() {
  return {.Icon = "flame-plain",
          .Color = "flame",
          .Title = TextKey::flame_recover_confirm,
          .Message = TextKey::flame_update_modal_subtitle_down_3,
          .Ok = {TextKey::flame_recover_confirm_ok_button},
          .Cancel = {TextKey::flame_recover_confirm_no_button},
          .Destructive = true};
}

}

namespace Mirel::Dialogs {

LegacyModalSceneData FlameRecoverModal(IGenericSceneManager& screen, Action confirmFlameRecover,
                                       Action skipFlameRecover) {
  Flame::RecoveryOffer offer{screen, std::move(confirmFlameRecover), std::move(skipFlameRecover)};
  return {"RecoverFlameModal", Flame::FlameRecoverModalTemplate, [offer](auto& dialog) { dialog.Init(offer); }};
}

LegacyModalSceneData FlameRecoverCancelModal(Action cancelRecoverCallback) {
  auto setUp = [=](BasicModalController& dialog) {
    auto content = Flame::CancelRecoverContent();
    // Runs the server call while the dialog stays open. GiveUpStreak closes it, and only after
    // success.
    content.Ok.OnClick = [=, &dialog] { dialog.Run(Flame::GiveUpStreak(dialog, cancelRecoverCallback)); };
    dialog.Init(std::move(content));
  };
  return {"CancelRecoverFlameModal", BasicModalTemplate, setUp};
}

}
