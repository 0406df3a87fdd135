#pragma once
#include "mirel/services/coins/CoinsSink.h"
#include "mirel/widgets/dialogs/BasicModalController.h"

namespace Mirel::Dialogs {
class CostButtonLayoutController;
}

namespace Mirel::Flame {

struct RecoveryOffer {
  Ref<IGenericSceneManager> Screen;  // the screen below the dialog
  Action ConfirmFlameRecover;
  Action SkipFlameRecover;
};

// Offers to buy a lost streak back. If the player closes the dialog and confirms that, the streak is given up.
class FlameRecoverModalController : public Dialogs::BaseLegacyModal {
public:
  void Init(RecoveryOffer);
  void Describe(int lostStreak);

  struct {
    Ref<TextController> BodyText;
    Ref<Dialogs::CostButtonLayoutController> Buttons;
    Ref<ButtonController> CloseButton;
  } Parts;

private:
  void OnAnswer(Coins::CostConfirmationResult);
  void PayWithAd();
  void PayWithCoins();
  Task<> Recover(int coins);
  void AskToGiveUp();

  RecoveryOffer offer_;
  Coins::CoinsSink sink_;
  bool triedToReject_ = false;
  bool offerAccepted_ = false;  // the player has chosen, and the server is being asked
};

extern const Template<FlameRecoverModalController> FlameRecoverModalTemplate;

Dialogs::BasicModalController::Content CancelRecoverContent();

}

namespace Mirel::Dialogs {

LegacyModalSceneData FlameRecoverModal(IGenericSceneManager& screen, Action confirmFlameRecover,
                                       Action skipFlameRecover);
// The callback runs when the server knows that the streak is given up.
LegacyModalSceneData FlameRecoverCancelModal(Action cancelRecoverCallback);

}
