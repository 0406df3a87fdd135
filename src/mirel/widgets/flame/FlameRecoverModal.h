#pragma once
#include "mirel/services/coins/CoinsSink.h"
#include "mirel/widgets/dialogs/BasicModalController.h"

namespace Mirel::Dialogs {
class CostButtonLayoutController;
}

namespace Mirel::Flame {

struct RecoveryOffer {
  Ref<IGenericSceneManager> Screen;  // the screen below the dialog
  Action ConfirmFlameRecover;        // called when the player has bought the streak back
  Action SkipFlameRecover;           // called when the player has given the streak up
};

// Offers to buy a lost streak back, with coins or with an ad. If the player closes the dialog and confirms that, the
// streak is given up.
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

// One of the two actions runs when the dialog has closed.
LegacyModalSceneData FlameRecoverModal(IGenericSceneManager& screen, Action confirmFlameRecover,
                                       Action skipFlameRecover);
// Asks the player whether to give the streak up. The callback runs when the server has been told.
LegacyModalSceneData FlameRecoverCancelModal(Action cancelRecoverCallback);

}
