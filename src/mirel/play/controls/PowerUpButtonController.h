#pragma once
#include "mirel/services/coins/CoinsSink.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Play {

// A button of the tray that costs coins, and shows how many.
class PowerUpButtonController : public ButtonController {
public:
  // The price follows the label in that direction; below it, the button can be narrow.
  static PowerUpButtonController& Add(Builder& row, std::string name, std::string_view icon, const Words& label,
                                      Axis = Axis::Horizontal);
  // For a button of another shape: `words` is its face or lies on it, and gets the price as its last member.
  static PowerUpButtonController& AddPrice(Builder& words, std::string name);

  void Init(const Coins::CoinsSink&, Action onClick);
  // Looks as if it couldn't be used, and still takes the tap: so that the game can say why not.
  void SetButtonEnableColor(bool enabled);
  void ShowCost(int coins);

private:
  Ref<TextController> cost_;
};

}
