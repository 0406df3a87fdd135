#pragma once
#include "mirel/widgets/coins/SpendCoins.h"
#include "mirel/widgets/routes/LegacyModalSceneData.h"
#include "pelto/text/TextKey.h"

// These dialogs ask how to pay, but take no coins themselves. The answer is called when the dialog has closed.
namespace Mirel::Dialogs {

using CostAnswer = std::function<void(Coins::CostConfirmationResult)>;

// In a play test the power-up costs nothing.
LegacyModalSceneData PowerUpConfirmationModal(Coins::CoinsSink, std::shared_ptr<const BasePuzzle>, CostAnswer);

struct MoreMistakesOffer {
  std::shared_ptr<const BasePuzzle> Puzzle;
  Coins::CoinsSink CoinsSink;
  int MoreMoves = 0;
  TimeSpan GiveUpOfferCooldown;              // the player can decline only after this time, which answers Close
  std::optional<TextKey> ForcedBodyTextKey;  // replaces the game's own text
};
LegacyModalSceneData MoreMistakesV2(MoreMistakesOffer, CostAnswer);

// `screen` is the screen below the dialog. If the player goes to the coins page, no callback is called.
LegacyModalSceneData NoCoins(IGenericSceneManager& screen, Coins::CoinsSink, Coins::OnSpend onUnlock,
                             std::function<void()> onSkip);

}
