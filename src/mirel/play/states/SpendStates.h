#pragma once
#include "mirel/play/states/BaseGameplayState.h"
#include "mirel/services/ads/Placements.h"
#include "mirel/services/coins/CoinsSink.h"
#include "mirel/services/values/EventValues.h"
#include "pelto/service/ServiceResponse.h"
#include "pelto/text/TextKey.h"

namespace Mirel::Play {

using Coins::CoinsSinkType;

class SpendCoinState : public BaseGameplayState {
protected:
  explicit SpendCoinState(CoinsSinkType sinkType) : sinkType_(sinkType) {}

  void Init() override;
  const Coins::CoinsSink& CoinsSink() const;
  void ReportUse(Analytics::CostType);
  StartAd RewardedAd() const;
  void SpendCoins();  // tries again until the server answers

  virtual void OnSpendCoins(bool watchedAd) = 0;  // called when this state is gone
  virtual void OnCloseNoCoinsOffer() = 0;

  Ads::RewardedService rewarded_;

private:
  void OnFinishedSpend(bool watchedAd, bool spentCoins);
  void ShowNetworkErrorMessage(const ServiceResponse<>&);

  CoinsSinkType sinkType_;
};

// Both callbacks run when this state is gone.
class ConfirmPowerUpState : public SpendCoinState {
public:
  using PowerUp = std::function<void(bool watchedAd)>;
  ConfirmPowerUpState(CoinsSinkType sinkType, PowerUp powerUp, std::function<void()> onClose = {})
      : SpendCoinState(sinkType), powerUp_(std::move(powerUp)), onClose_(std::move(onClose)) {}

  void Init() override;

private:
  void PowerUpConfirmation(Coins::CostConfirmationResult);
  void OnSpendCoins(bool watchedAd) override { powerUp_(watchedAd); }
  void OnCloseNoCoinsOffer() override;

  PowerUp powerUp_;
  std::function<void()> onClose_;
};

// The player has run out of moves, mistakes or time, and buys more or loses the puzzle.
class MoreMistakesV2State : public SpendCoinState {
public:
  struct Offer {
    CoinsSinkType SinkType{};
    int MoreMoves = 0;
    std::function<void()> GiveMoreMoves;  // changes the puzzle, which is then saved
    std::function<void()> AcceptAction;   // runs when this state is gone
    std::function<void()> DeclineAction;  // runs instead of entering PuzzleFinishedState
    std::optional<TextKey> BodyText;      // replaces the game's own text
  };
  explicit MoreMistakesV2State(Offer offer) : SpendCoinState(offer.SinkType), offer_(std::move(offer)) {}

  void Init() override;

private:
  void ShowModal();
  void PowerUpConfirmation(Coins::CostConfirmationResult);
  void GiveMoreMoves();
  void Accept();
  void AfterAd(bool rewardEarned);
  void Decline();
  void OnSpendCoins(bool watchedAd) override;
  void OnCloseNoCoinsOffer() override { ShowModal(); }

  Offer offer_;
};

}
