#pragma once
#include "mirel/services/missions/PlayerMissions.h"
#include "mirel/widgets/dialogs/BaseLegacyModal.h"

namespace Mirel {
class GodRaysVfx;
}

namespace Mirel::Missions {

class BadgeIconController;
class BadgeTagController;

// Announces a seasonal mission with the badge that it brings.
class NewSeasonalMissionModalController : public Dialogs::BaseLegacyModal {
public:
  void SetModalInfo(const SeasonalMission&);

  struct {
    Ref<GodRaysVfx> Rays;
    Ref<BadgeIconController> Badge;
    Ref<BadgeTagController> Tag;
    Ref<TextController> Title, Message, InfluencerText;
    Ref<ButtonController> BeginButton, CloseButton;
  } Parts;
};

extern const Template<NewSeasonalMissionModalController> NewSeasonalMissionTemplate;

// After the back key or a tap beside it, neither action runs.
LegacyModalSceneData NewSeasonalMission(SeasonalMission, Action onClickBegin, Action onClickClose);

}
