/*
 * Declares the dialog for a new seasonal mission, the template that builds it and the function
 * that packs both with a mission and two actions.
 */
#pragma once
#include "mirel/services/missions/PlayerMissions.h"
#include "mirel/widgets/dialogs/BaseLegacyModal.h"

namespace Mirel {
class GodRaysVfx;
}

namespace Mirel::Missions {

class BadgeIconController;
class BadgeTagController;

class NewSeasonalMissionModalController : public Dialogs::BaseLegacyModal {
public:
  void SetModalInfo(const SeasonalMission&);

  /* The template sets each Ref, which must happen before SetModalInfo uses them. */
  struct {
    Ref<GodRaysVfx> Rays;
    Ref<BadgeIconController> Badge;
    Ref<BadgeTagController> Tag;
    Ref<TextController> Title, Message, InfluencerText;
    Ref<ButtonController> BeginButton, CloseButton;
  } Parts;
};

extern const Template<NewSeasonalMissionModalController> NewSeasonalMissionTemplate;

LegacyModalSceneData NewSeasonalMission(SeasonalMission, Action onClickBegin, Action onClickClose);

}
