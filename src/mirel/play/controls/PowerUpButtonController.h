#pragma once
#include "mirel/services/coins/CoinsSink.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Play {

class PowerUpButtonController : public ButtonController {
public:
  // The axis says whether the price is beside the label or below it.
  static PowerUpButtonController& Add(Builder& row, std::string name, std::string_view icon, const Words& label,
                                      Axis = Axis::Horizontal);
  // For a button of another shape. The price becomes the last member of `words`.
  static PowerUpButtonController& AddPrice(Builder& words, std::string name);

  // If `isUseful` is given, the button can be pressed only while that returns true.
  void Init(const Coins::CoinsSink&, Action onClick, std::function<bool()> isUseful = {});
  void Update();  // called after each move
  // A disabled button can still be pressed, so that the game can explain why.
  void SetButtonEnableColor(bool enabled);
  void ShowCost(int coins);

private:
  Ref<TextController> cost_;
  std::function<bool()> isUseful_;
};

}
