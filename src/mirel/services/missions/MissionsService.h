#pragma once
#include "mirel/services/missions/SeenSeasonalMissions.h"
#include "pelto/boot/IBootable.h"
#include "pelto/database/Single.h"
#include "pelto/service/BaseService.h"
#include "wire/Missions.h"

namespace Mirel::Missions {

// What the player is after, for good or for a season.
class MissionsService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void LoadSeenSeasonalMissions() { Seen = FirstOrNew<SeenSeasonalMissions>(Documents()); }

  void SetFixedMissionToCollect(bool waits) { HasFixedMissionToCollect = waits; }
  // Without one, those that the player has stay.
  void SetCurrentSeasonalMission(std::optional<Wire::PlayerMissionModel> mission) {
    if (mission) SeasonalMission = std::move(mission);
  }

private:
  std::shared_ptr<SeenSeasonalMissions> Seen;
  bool HasFixedMissionToCollect = false;
  std::optional<Wire::PlayerMissionModel> SeasonalMission;
};

}
