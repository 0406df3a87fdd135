#pragma once
#include "mirel/services/missions/SeenSeasonalMissions.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"
#include "wire/Progress.h"
#include "wire/Wallet.h"

namespace Mirel::Missions {

// What the player is after, for good or for a season.
class MissionsService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void LoadSeenSeasonalMissions();

  bool HasFixedMissionToCollect() const { return hasFixedMissionToCollect_; }
  void SetFixedMissionToCollect(bool waits) { hasFixedMissionToCollect_ = waits; }
  void SetCurrentSeasonalMission(std::optional<Wire::PlayerMissionModel>);  // none changes nothing
  void OnSharePuzzle() {}  // no mission counts shares

  // The one place where an answer that brings experience changes wallet, level and missions.
  void UpdateMissionsState(const Wire::XpComputeResultModel&, const std::optional<Wire::WalletModel>&,
                           const std::vector<Wire::PlayerFixedMissionModel>& updatedFixedMissions);

private:
  std::shared_ptr<SeenSeasonalMissions> seenMissions_;
  bool hasFixedMissionToCollect_ = false;
  std::optional<Wire::PlayerMissionModel> seasonalMission_;
};

}
