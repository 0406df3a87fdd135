/*
 * Declares a card that shows one seasonal mission at a time and keeps references to its parts,
 * which Add fills in. Init has to run before TryShowMissions, which reaches the missions service
 * through scene_.
 */
#pragma once
#include "mirel/services/missions/PlayerMissions.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"

namespace Mirel {
class RingBarView;
}
namespace Mirel::Missions {
class BadgeIconController;
class CountdownTimerController;
}
namespace Mirel::Tabs {
class TabScene;
}

namespace Mirel::Home {

// A card on the home page with the most important seasonal mission.
class SeasonalMissionNagController : public Component {
public:
  static SeasonalMissionNagController& Add(Builder& page);  // hidden at first

  void Init(Tabs::TabScene&);
  void TryShowMissions();
  void Show(const Missions::SeasonalMission&);

private:
  void Describe(const Missions::SeasonalMission&);
  Task<> RefreshMissions();
  void Hide();

  Ref<Tabs::TabScene> scene_;
  Ref<Node> card_;
  Ref<ButtonController> goToMissionsButton_, closeButton_;
  Ref<Missions::BadgeIconController> badge_;
  Ref<RingBarView> progressBar_;
  Ref<TextController> name_;
  Ref<Missions::CountdownTimerController> timer_;
  // Set at once by Show and Hide, so it does not wait for their animations.
  bool isShown_ = false;
};

}
