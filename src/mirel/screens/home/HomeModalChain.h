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

// Opens the dialogs of the home page one after the other. Their services decide which of them are due.
class HomeModalChain : public Component {
public:
  void Init(Tabs::TabScene&, Play::GameLoadManager&);
  void Start();

  Ref<Flame::UpdateFlameModalController> UpdateFlameModal;
  Ref<HomeTutorialController> HomeTutorial;

private:
  void CheckModalsToShow();

  // Each function returns true if it has opened its dialog, whose callback decides whether the others follow.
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
