#include "mirel/services/missions/MissionsService.h"

#include "mirel/services/coins/WalletService.h"
#include "mirel/services/levels/PlayerLevelService.h"
#include "pelto/database/Single.h"

namespace Mirel::Missions {

void MissionsService::LoadSeenSeasonalMissions() { seenMissions_ = FirstOrNew<SeenSeasonalMissions>(Documents()); }

void MissionsService::SetCurrentSeasonalMission(std::optional<Wire::PlayerMissionModel> mission) {
  if (mission) seasonalMission_ = std::move(mission);
}

void MissionsService::UpdateMissionsState(const Wire::XpComputeResultModel& gain,
                                          const std::optional<Wire::WalletModel>& wallet,
                                          const std::vector<Wire::PlayerFixedMissionModel>& updatedFixedMissions) {
  if (wallet) GetService<Coins::WalletService>().UpdateWallet(*wallet, /*playOnChange=*/false);
  GetService<Levels::PlayerLevelService>().UpdatePlayerLevel(gain);

  if (std::ranges::count(updatedFixedMissions, Wire::MissionState::ToCollect, &Wire::PlayerFixedMissionModel::State))
    hasFixedMissionToCollect_ = true;
}

}
