#pragma once
#include "mirel/widgets/coins/CostDialogs.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Template.h"

namespace Mirel::Dialogs {

enum class CostButtonLayoutType { Free, Default, OnlyCoins };

// The buttons for paying, with coins or with an ad. They only report which one the player has chosen.
class CostButtonLayoutController : public Component {
public:
  // If `puzzle` is set, the price is that of a power-up, which is free in a play test.
  void SetupLayout(IGenericSceneManager&, const Coins::CoinsSink&, CostAnswer, std::shared_ptr<const BasePuzzle> = {});
  void Show(CostButtonLayoutType, int cost, bool affordable);

  Ref<ButtonController> FreeButton, CoinButton, RewardedButton;
  Ref<ButtonController> UnaffordableArea;  // covers the coin button while the player has too few coins
};

extern const Template<CostButtonLayoutController> CostButtonsTemplate;

}
