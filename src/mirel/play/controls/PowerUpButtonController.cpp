/*
 * Makes a tray button with a label and a price in coins, and keeps its state in step with the
 * game. Add or AddPrice builds it, Init connects it, and Update asks again whether it is useful.
 */
#include "mirel/play/controls/PowerUpButtonController.h"

#include "mirel/play/controls/Tray.h"

namespace Mirel::Play {

PowerUpButtonController& PowerUpButtonController::Add(Builder& row, std::string name, std::string_view icon,
                                                      const Words& label, Axis direction) {
  auto face = AddTrayButton(row, icon);
  // A vertical direction puts label and price into a column of their own beside the icon.
  auto words = direction == Axis::Horizontal ? face : face.Column({.Members = Align::Left, .Stretch = false});
  words.Text("pill", label, {.Height = 25});  // a long label shrinks instead of taking a second line
  return AddPrice(words, std::move(name));
}

PowerUpButtonController& PowerUpButtonController::AddPrice(Builder& words, std::string name) {
  using enum SelectionState;
  auto price = words.Row({.Spacing = 3, .Stretch = false});
  price.Icon("coin", 18);

  auto& button = Clickable<PowerUpButtonController>(std::move(name), words.Control());
  button.cost_ = price.Text("small", "");
  // These are the two looks that SetButtonEnableColor switches between by name; the names must
  // agree.
  words.Control().SetTransitionConfigList(
      {{"Secondary", {{Normal, "ghost", "ink"}}}, {"Disabled", {{Normal, "off", "on-off"}}}});
  return button;
}

void PowerUpButtonController::Init(const Coins::CoinsSink& sink, Action onClick, std::function<bool()> isUseful) {
  ShowCost(sink.CoinsValue);
  SetClick(std::move(onClick));
  isUseful_ = std::move(isUseful);
  Update();
}

void PowerUpButtonController::Update() {
  // Without the condition the button is left as it is.
  if (isUseful_) SetInteractable(isUseful_());
}

void PowerUpButtonController::SetButtonEnableColor(bool enabled) {
  InnerButton().ChangeTo(enabled ? "Secondary" : "Disabled");
}

void PowerUpButtonController::ShowCost(int coins) {
  cost_->SetText(std::to_string(coins));
  // A free power-up hides its whole price row, coin included.
  cost_->Owner().Parent()->SetActive(coins > 0);
}

}
