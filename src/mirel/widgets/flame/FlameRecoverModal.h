#pragma once
#include "mirel/services/coins/CoinsSink.h"
#include "mirel/widgets/dialogs/BasicModalController.h"

namespace Mirel::Dialogs {
class CostButtonLayoutController;
}

namespace Mirel::Flame {

struct RecoveryOffer {
  Ref<IGenericSceneManager> Screen;  // the one that stays when the dialog is gone
  Action ConfirmFlameRecover;        // the streak was bought back
  Action SkipFlameRecover;           // it was given up
};

// Offers to buy a lost streak back, with coins or with an ad. Closing it gives the streak up, after a confirmation.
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
  bool offerAccepted_ = false;  // an answer is being carried out
};

extern const Template<FlameRecoverModalController> FlameRecoverModalTemplate;

Dialogs::BasicModalController::Content CancelRecoverContent();

}

namespace Mirel::Dialogs {

// One of the two actions runs when the dialog is gone.
LegacyModalSceneData FlameRecoverModal(IGenericSceneManager& screen, Action confirmFlameRecover,
                                       Action skipFlameRecover);
// Asks whether the player really gives the streak up. The callback runs once the server knows.
LegacyModalSceneData FlameRecoverCancelModal(Action cancelRecoverCallback);

}
