#pragma once
#include "mirel/services/missions/PlayerMissions.h"
#include "mirel/widgets/dialogs/BaseLegacyModal.h"

namespace Mirel {
class GodRaysVfx;
}

namespace Mirel::Missions {

class BadgeIconController;
class BadgeTagController;

// Announces a seasonal mission and shows its badge.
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

// The action of the pressed button runs when the dialog has closed.
LegacyModalSceneData NewSeasonalMission(SeasonalMission, Action onClickBegin, Action onClickClose);

}
