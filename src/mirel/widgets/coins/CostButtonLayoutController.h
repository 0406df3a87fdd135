#pragma once
#include "mirel/widgets/coins/CostDialogs.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Template.h"

namespace Mirel::Dialogs {

enum class CostButtonLayoutType { Free, Default, OnlyCoins };  // Default: coins, or an ad

// The row of ways to pay, in every dialog that has a price. It only reports the player's choice.
class CostButtonLayoutController : public Component {
public:
  // With a puzzle the price is that of a power-up: it is free in a play test, and analytics hears of each tap on a
  // price that the player can't pay.
  void SetupLayout(IGenericSceneManager&, const Coins::CoinsSink&, CostAnswer, std::shared_ptr<const BasePuzzle> = {});
  void Show(CostButtonLayoutType, int cost, bool affordable);

  Ref<ButtonController> FreeButton, CoinButton, RewardedButton;
  Ref<ButtonController> UnaffordableArea;  // lies on the coin button while that is off
};

extern const Template<CostButtonLayoutController> CostButtonsTemplate;

}
