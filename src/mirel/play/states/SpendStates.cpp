/*
 * Takes the player from the offer of a power-up or of more moves to its payment and effect. The
 * dialog's answer arrives in PowerUpConfirmation, which leads to coins, an ad or, for a power-up,
 * a play test. Coins go through SpendCoins and OnFinishedSpend, which pops the state and calls
 * OnSpendCoins for the effect. An ad runs in a ShowingAdState, whose callback brings the effect or
 * carries on play.
 */
#include "mirel/play/states/SpendStates.h"

#include "mirel/play/scene/BasePuzzleScene.h"
#include "mirel/play/states/EndStates.h"
#include "mirel/play/states/InterruptionStates.h"
#include "mirel/services/ads/AdService.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/coins/CoinsSinkService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/widgets/alerts/AlertManagerUtil.h"
#include "mirel/widgets/coins/CostDialogs.h"
#include "mirel/widgets/coins/SpendCoins.h"
#include "mirel/widgets/dialogs/GiveUp.h"

namespace Mirel::Play {

using Analytics::CostType;
using Coins::CostConfirmationResult;

// Overrides call this first, because their answers use rewarded_.
void SpendCoinState::Init() { rewarded_ = Scene().GetService<Ads::AdService>().GetPowerUpPlacementService(sinkType_); }

const Coins::CoinsSink& SpendCoinState::CoinsSink() const {
  return Scene().GetService<Coins::CoinsSinkService>().GetCoinsSink(sinkType_);
}

void SpendCoinState::ReportUse(CostType cost) {
  auto powerUp = Coins::CoinsSinkService::GetPowerUpAnalyticsType(sinkType_);
  Scene().GetService<Analytics::MirelAnalyticsService>().powerup_used(powerUp, Scene().Puzzle(), cost);
}

IGameplayInputListener::StartAd SpendCoinState::RewardedAd() const {
  // Captures the placement service and not this state, which ConfirmPowerUpState swaps out before
  // the ad starts.
  return [rewarded = rewarded_](AdClosed closed) { return rewarded->Show(std::move(closed)); };
}

void SpendCoinState::SpendCoins() {
  Coins::SpendPowerUpCoins(Scene(), sinkType_, Scene().SceneData().Puzzle, Callback(&SpendCoinState::OnFinishedSpend),
                           Callback(&SpendCoinState::OnCloseNoCoinsOffer),
                           Callback(&SpendCoinState::ShowNetworkErrorMessage));
}

void SpendCoinState::ShowNetworkErrorMessage(const ServiceResponse<>& response) {
  // The alert's callback starts the spending again, so this state stays on the stack through a
  // failure.
  Alerts::ShowNotCancelableError(Scene().GetApplication(), response, Callback(&SpendCoinState::SpendCoins));
}

void SpendCoinState::OnFinishedSpend(bool watchedAd, bool spentCoins) {
  // Popped before the effect, so that OnSpendCoins acts on the state beneath. If no coins were
  // spent, an ad was the price: (true, false) is reported as Rwd.
  States().PopState();
  ReportUse(spentCoins ? CostType::Coins : CostType::Rwd);
  OnSpendCoins(watchedAd);
  Scene().UpdatePowerUpButtons();
}

void ConfirmPowerUpState::Init() {
  SpendCoinState::Init();
  Scene().LegacyPushOverlay(Dialogs::PowerUpConfirmationModal(CoinsSink(), Scene().SceneData().Puzzle,
                                                              Callback(&ConfirmPowerUpState::PowerUpConfirmation)));
}

void ConfirmPowerUpState::PowerUpConfirmation(CostConfirmationResult result) {
  switch (result) {
    case CostConfirmationResult::Close:
      rewarded_->SkipOffer();
      States().PopState();
      if (onClose_) onClose_();
      return;
    case CostConfirmationResult::Coin: rewarded_->SkipOffer(); return SpendCoins();
    case CostConfirmationResult::Ads:
      ReportUse(CostType::Rwd);
      // The use is reported before the ad starts, however it ends. The swap removes this state,
      // and powerUp_ later receives whether the reward was earned.
      return States().SwapState<ShowingAdState>(ContainerForAdSceneData::Rewarded(RewardedAd(), powerUp_));
    case CostConfirmationResult::PlayTest:
      ReportUse(CostType::PlayTest);
      States().PopState();
      // A play test costs neither coins nor an ad, so the power-up gets true as if a reward had
      // been earned.
      return powerUp_(true);
  }
}

void ConfirmPowerUpState::OnCloseNoCoinsOffer() { States().PopState(); }

void MoreMistakesV2State::Init() {
  SpendCoinState::Init();
  rewarded_->CanShowOffer();  // reports the offer to analytics
  Scene().Suspend();
  ShowModal();
}

// Kept apart from Init because the give-up dialog can return here, and then the offer mustn't be
// reported or play suspended a second time.
void MoreMistakesV2State::ShowModal() {
  auto& config = Scene().GetService<Config::ConfigService>().Config();
  Scene().LegacyPushOverlay(Dialogs::MoreMistakesV2({.Puzzle = Scene().SceneData().Puzzle,
                                                     .CoinsSink = CoinsSink(),
                                                     .MoreMoves = offer_.MoreMoves,
                                                     .GiveUpOfferCooldown = config.Puzzle.GiveUpOfferCooldown,
                                                     .ForcedBodyTextKey = offer_.BodyText},
                                                    Callback(&MoreMistakesV2State::PowerUpConfirmation)));
}

void MoreMistakesV2State::PowerUpConfirmation(CostConfirmationResult result) {
  switch (result) {
    case CostConfirmationResult::Close:
      // Closing isn't final yet: refusing to give up brings the offer back, and confirming leads
      // to Decline.
      return Scene().LegacyPushOverlay(Dialogs::GiveUp(
          Scene().Puzzle().Type(), Callback(&MoreMistakesV2State::ShowModal), Callback(&MoreMistakesV2State::Decline)));
    case CostConfirmationResult::Coin: rewarded_->SkipOffer(); return SpendCoins();
    case CostConfirmationResult::Ads:
      ReportUse(CostType::Rwd);
      GiveMoreMoves();
      // Pushed and not swapped, since AfterAd still has to pop this state.
      return GoToRewardedAdScene(RewardedAd(), Callback(&MoreMistakesV2State::AfterAd));
    case CostConfirmationResult::PlayTest: throw std::out_of_range("result");
  }
}

void MoreMistakesV2State::GiveMoreMoves() {
  offer_.GiveMoreMoves();
  // Saved at once, so that the moves aren't lost if the player doesn't come back from the ad.
  Scene().SavePuzzle();
}

// OnFinishedSpend has already popped this state, so unlike AfterAd this doesn't pop.
void MoreMistakesV2State::OnSpendCoins(bool) {
  GiveMoreMoves();
  Accept();
}

// The moves were added before the ad, and stay even if the player has closed it early.
void MoreMistakesV2State::AfterAd(bool) {
  States().PopState();
  Accept();
}

void MoreMistakesV2State::Accept() {
  // Undoes the Suspend of Init before the action goes on with the game.
  Scene().Continue();
  if (offer_.AcceptAction) offer_.AcceptAction();
}

void MoreMistakesV2State::Decline() {
  rewarded_->SkipOffer();
  // Without a DeclineAction the game ends here, with play still suspended. Otherwise the action
  // runs after the pop, on the state beneath.
  if (!offer_.DeclineAction) return States().SwapState<PuzzleFinishedState>();
  Scene().Timer->Resume();
  States().PopState();
  offer_.DeclineAction();
}

}
