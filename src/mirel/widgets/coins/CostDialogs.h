#pragma once
#include "mirel/widgets/coins/SpendCoins.h"
#include "mirel/widgets/routes/LegacyModalSceneData.h"
#include "pelto/text/TextKey.h"

// The dialogs that ask the player to pay. They only ask: the answer is given when the dialog is gone.
namespace Mirel::Dialogs {

using CostAnswer = std::function<void(Coins::CostConfirmationResult)>;

// In a play test the power-up is free.
LegacyModalSceneData PowerUpConfirmationModal(Coins::CoinsSink, std::shared_ptr<const BasePuzzle>, CostAnswer);

struct MoreMistakesOffer {
  std::shared_ptr<const BasePuzzle> Puzzle;
  Coins::CoinsSink CoinsSink;
  int MoreMoves = 0;
  TimeSpan GiveUpOfferCooldown;              // before the offer can be declined, which answers Close
  std::optional<TextKey> ForcedBodyTextKey;  // in place of the game's own
};
LegacyModalSceneData MoreMistakesV2(MoreMistakesOffer, CostAnswer);

// `screen` is the one that stays when the dialog is gone. Going to the coins page runs neither callback.
LegacyModalSceneData NoCoins(IGenericSceneManager& screen, Coins::CoinsSink, Coins::OnSpend onUnlock,
                             std::function<void()> onSkip);

}
