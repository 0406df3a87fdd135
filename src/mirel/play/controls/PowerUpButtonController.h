#pragma once
#include "mirel/services/coins/CoinsSink.h"
#include "mirel/widgets/controls/ButtonController.h"

namespace Mirel::Play {

// A button of the tray that costs coins, and shows how many.
class PowerUpButtonController : public ButtonController {
public:
  static PowerUpButtonController& Add(Builder& row, std::string name, std::string_view icon, const Words& label);

  void Init(const Coins::CoinsSink&, Action onClick);
  // Looks as if it couldn't be used, and still takes the tap: so that the game can say why not.
  void SetButtonEnableColor(bool enabled);
  void ShowCost(int coins);

private:
  Ref<TextController> cost_;
};

}
