/*
 * Builds the three coin dialogs and the row of payment buttons that two of them share. Each
 * template adds its controller to the panel or row and stores in it the pieces that Init changes
 * later. Texts that depend on the puzzle or the price start empty or as "0", while the texts of
 * the dialog without coins are fixed here.
 */
#include "mirel/widgets/coins/CostModals.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Dialogs {

namespace {

// Gives the ad button the same name, icon and style in the payment row and in the dialog without
// coins; only the label differs.
ButtonController& AddWatchAd(Builder& row, TextKey label) {
  return Clickable("WatchAd", row.Button("Primary", {.Text = label, .Icon = "video", .Grow = 1}));
}

}

// All three buttons are built each time, and CostButtonLayoutController::Show then activates those
// that the layout needs.
const Template<CostButtonLayoutController> CostButtonsTemplate = [](Builder& panel) -> CostButtonLayoutController& {
  auto row = DialogButtons(panel);
  auto& buttons = row.Add<CostButtonLayoutController>();
  buttons.FreeButton =
      Clickable("Free", row.Button("Coin", {.Text = TextKey::playtest_free_button, .Icon = "coin-ringed", .Grow = 1}));
  buttons.CoinButton = Clickable("Pay", row.Button("Coin", {.Text = "0", .Icon = "coin-ringed", .Grow = 1}));
  buttons.RewardedButton = AddWatchAd(row, TextKey::sudoku_more_mistakes_free_button);

  // The cover is built inside the coin button and fills it, so it appears only where that button
  // is shown. It is a control of its own and can take a press while the coin button is disabled.
  auto cover = Builder(buttons.CoinButton->Owner()).Filling("Cover").Pressable("Clear");
  cover.Control().Place().Fill();
  buttons.UnaffordableArea = Clickable("Unaffordable", cover.Control());
  // SetupLayout only ever turns the cover on, so it has to start out inactive.
  buttons.UnaffordableArea->SetActive(false);
  return buttons;
};

const Template<PowerUpConfirmationModalController> PowerUpConfirmationTemplate = [](Builder& ui) -> auto& {
  auto panel = DialogPanel(ui);
  auto& dialog = panel.Add<PowerUpConfirmationModalController>();
  dialog.Icon = DialogIcon::Add(panel, "bulb", "coin");
  dialog.ModalTitleText = panel.Text("heading", "");
  dialog.ModalBodyText = DialogMessage(panel, "");
  dialog.Buttons = panel.Add(CostButtonsTemplate);
  dialog.CloseButton = AddCloseButton(panel);
  return dialog;
};

const Template<MoreMistakesModalV2Controller> MoreMistakesTemplate = [](Builder& ui) -> auto& {
  auto panel = DialogPanel(ui);
  auto& dialog = panel.Add<MoreMistakesModalV2Controller>();
  dialog.Icon = DialogIcon::Add(panel, "more-tries", "brand");
  dialog.ModalTitleText = panel.Text("heading", "");
  dialog.ModalBodyText = DialogMessage(panel, "");
  dialog.Buttons = panel.Add(CostButtonsTemplate);
  auto below = panel.Column({.Padding = {.Top = 7}});
  // This dialog has no close button. Giving up is the way to decline, and it is held back by the
  // countdown.
  dialog.GiveUpButton = Clickable("GiveUp", below.Button("Ghost", TextKey::dropdown_back_give_up));
  return dialog;
};

const Template<NoCoinsModalController> NoCoinsTemplate = [](Builder& ui) -> auto& {
  auto panel = DialogPanel(ui);
  auto& dialog = panel.Add<NoCoinsModalController>();
  // The icon isn't stored, as nothing changes it later.
  DialogIcon::Add(panel, "coins", "coin");
  panel.Text("heading", TextKey::no_coins_modal_title);
  DialogMessage(panel, TextKey::no_coins_modal_body_description_to_shopping);

  auto row = DialogButtons(panel);
  // Enter goes to the shop and doesn't start an ad.
  dialog.PurchaseButton =
      Clickable("GetCoins", row.Button("Coin", {.Text = TextKey::no_coins_modal_buy_button_to_shopping, .Grow = 1}),
                {Key::Enter});
  dialog.ViewAdButton = AddWatchAd(row, TextKey::no_coins_modal_ad_button);
  dialog.CloseButton = AddCloseButton(panel);
  return dialog;
};

}
