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

// Opens the dialogs that the player has to see on the home page, one after the other. A service decides whether a
// dialog is opened. When the dialog has closed, the service no longer asks for it. This class only remembers the badges
// that a prize has brought.
class HomeModalChain : public Component {
public:
  void Init(Tabs::TabScene&, Play::GameLoadManager&);
  void Start();  // opens the first dialog, after which the others follow

  Ref<Flame::UpdateFlameModalController> UpdateFlameModal;
  Ref<HomeTutorialController> HomeTutorial;

private:
  void CheckModalsToShow();

  // Each of these functions opens one dialog if it is time for it, and then returns true. Its callback decides whether
  // the other dialogs follow.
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
