/*
 * Describes the two cards for missions, one for fixed and one for seasonal missions, and the
 * templates that build them. A template adds the controller to a new node and fills its Parts;
 * Init then puts a mission into them. A fixed card is a list cell and can get Init again with
 * another mission, while a seasonal card belongs to one mission and takes later changes through
 * UpdateData.
 */
#pragma once
#include "mirel/services/missions/PlayerMissions.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/lists/RecyclingSystem.h"

namespace Pelto {
class DsImageSolid;
}

namespace Mirel::Missions {

struct Badge;
class BadgeIconController;
class BadgeTagController;
class CountdownTimerController;

struct MissionCardParts {
  struct RewardIcon {
    void Set(int amount);  // hides the amount if it is less than 1

    Ref<Node> Chip;
    Ref<TextController> Text;
  };

  void SetProgress(const std::string& text, float progress, std::string_view color);

  Ref<DsImageSolid> Border;
  Ref<DsImage> Rays;
  Ref<BadgeIconController> Badge;
  Ref<BadgeTagController> Tag;
  Ref<TextController> Name, Description, ProgressText;
  Ref<ProgressBar> Bar;
  RewardIcon Coins;
};

class FixedMissionController : public ICell {
public:
  static constexpr float Height = 236;

  void Init(const FixedMission&, Action onCollect);

  MissionCardParts Parts;
  MissionCardParts::RewardIcon Xp;
  Ref<DsImageSolid> Patch;  // the background of the badge
  Ref<ButtonController> CollectButton;
};

class SeasonalMissionController : public Component {
public:
  void Init(const SeasonalMission&, Action onEnd);  // a completed mission has no countdown
  void UpdateData(const SeasonalMission&);

  // MissionsScrollController finds the card for a mission by this id.
  Guid MissionId;
  MissionCardParts Parts;
  Ref<CountdownTimerController> Timer;
  Ref<Node> CompletedContainer;
};

extern const Template<FixedMissionController> FixedMissionTemplate;
extern const Template<SeasonalMissionController> SeasonalMissionTemplate;

}
