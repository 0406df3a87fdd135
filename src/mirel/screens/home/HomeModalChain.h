#pragma once
#include "mirel/services/coins/WalletService.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/missions/BadgeModalCallerController.h"

namespace Mirel::Flame {
class UpdateFlameModalController;
}
namespace Mirel::Play {
class GameLoadManager;
}
namespace Mirel::Tabs {
class TabScene;
}

namespace Mirel::Home {

class HomeTutorialController;

// Shows the dialogs that are due at home, one after the other. Each link asks its service, and a dialog
// that was dealt with has changed that service's answer. Only the badges that a prize has brought are remembered here.
class HomeModalChain : public Component {
public:
  void Init(Tabs::TabScene&, Play::GameLoadManager&);
  void Start();  // opens the first dialog that is due; the others follow it

  Ref<Flame::UpdateFlameModalController> UpdateFlameModal;
  Ref<HomeTutorialController> HomeTutorial;

private:
  void CheckModalsToShow();

  // The links. Each answers whether it was due, and decides whether the chain goes on after it.
  bool TryShowFlameRecoverModal();
  bool TryShowPrizeCollectModal();
  bool TryShowLevelUpModal();
  bool TryShowMissionBadgeModal();
  bool TryShowCoinCollectModal();
  bool TryToShowFacebookGroup();
  bool TryShowFlameModal();
  bool TryShowNewSeasonalMissionModal();
  bool TryShowGoToSocialModal();
  bool TryToShowPlayTestOffer();
  bool TryToShowPlayTestOfferSurvey();
  bool TryToShowSaveProgressIncentive();

  void RecoverFlameFeedback();
  void OpenFlameModal(Action closeModalCallback);
  void TryShowFlameTutorial();
  Task<> CollectCoinsSilent(Coins::Receivable);

  Action GoOn();
  Action UpdateWallet();

  Ref<Tabs::TabScene> scene_;
  Ref<Play::GameLoadManager> gameLoadManager_;
  Missions::BadgeModalCallerController missionBadges_;
};

}
