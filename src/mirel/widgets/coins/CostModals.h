/*
 * Declares the controllers behind the three dialogs about coins. Their templates fill in the
 * public Refs first, and Init then needs those to connect the buttons and set the texts.
 */
#pragma once
#include "mirel/widgets/coins/CostButtonLayoutController.h"
#include "mirel/widgets/dialogs/BaseLegacyModal.h"
#include "wire/puzzle/PuzzleType.h"

// The classes of the dialogs in CostDialogs.h.
namespace Mirel::Dialogs {

class DialogIcon;

class PowerUpConfirmationModalController : public BaseLegacyModal {
public:
  // If the dialog is for a play test, the puzzle is what makes the row of buttons free.
  void Init(Coins::CoinsSink, std::shared_ptr<const BasePuzzle>, CostAnswer);
  void Describe(Coins::CoinsSinkType, int balance);

  Ref<DialogIcon> Icon;
  Ref<TextController> ModalTitleText, ModalBodyText;
  Ref<ButtonController> CloseButton;
  Ref<CostButtonLayoutController> Buttons;
};

class MoreMistakesModalV2Controller : public BaseLegacyModal {
public:
  void Init(MoreMistakesOffer, CostAnswer);
  // Sets the icon and texts only, without an offer or a callback.
  void Describe(Wire::PuzzleType, int moreMoves, std::optional<TextKey> forcedBody = {});

  Ref<DialogIcon> Icon;
  Ref<TextController> ModalTitleText, ModalBodyText;
  Ref<CostButtonLayoutController> Buttons;
  Ref<ButtonController> GiveUpButton;

private:
  // All buttons of this dialog end here, so that each choice is reported before the dialog closes.
  void Answer(Coins::CostConfirmationResult);
  Task<> CountDownToGiveUp();

  // Kept for the dialog's lifetime, since the countdown and Answer read it after Init.
  MoreMistakesOffer offer_;
  CostAnswer callback_;
};

class NoCoinsModalController : public BaseLegacyModal {
public:
  // `screen` is the one below the dialog, where the shop is opened.
  void Init(Ref<IGenericSceneManager> screen, Coins::CoinsSink, Coins::OnSpend onUnlock, Action onSkip);

  Ref<ButtonController> CloseButton, PurchaseButton, ViewAdButton;

private:
  void GoToShopScene(Ref<IGenericSceneManager> screen);
};

extern const Template<PowerUpConfirmationModalController> PowerUpConfirmationTemplate;
extern const Template<MoreMistakesModalV2Controller> MoreMistakesTemplate;
extern const Template<NoCoinsModalController> NoCoinsTemplate;

}
