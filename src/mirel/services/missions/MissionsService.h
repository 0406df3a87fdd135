#pragma once
#include "mirel/services/coins/Payments.h"
#include "mirel/services/missions/Badge.h"
#include "mirel/services/missions/PlayerMissions.h"
#include "mirel/services/missions/SeenSeasonalMissions.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"
#include "platform/object/Signal.h"
#include "wire/Progress.h"
#include "wire/Wallet.h"

namespace Mirel::Missions {

// The reward's coins wait in the wallet.
struct ClaimResult {
  Wire::XpComputeResultModel XpComputeResult;
  std::vector<Badge> Badges;
};

// The player's missions: fixed ones, which never end, and seasonal ones.
class MissionsService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void LoadSeenSeasonalMissions();
  void SetFixedMissionToCollect(bool waits);  // called at each login; forgets all earlier missions
  void SetCurrentSeasonalMission(const std::optional<SeasonalMission>&);  // an empty value changes nothing

  const PlayerMissions& Missions() const { return missions_; }
  bool HasFixedMissionToCollect() const { return missions_.HasFixedMissionToCollect(); }

  Task<ServiceResponse<>> RequestFixedMissions();  // calls that overlap share one request
  bool RequestedFixedMissionsOnce() const { return requestedFixedMissionsOnce_; }  // a request has succeeded
  // Called after an action that may have changed a mission. The missions tab then requests them again.
  void MarkOutOfDate() { requestedFixedMissionsOnce_ = false; }

  Task<ServiceResponse<ClaimResult>> ClaimFixedMission(FixedMission);
  Task<ServiceResponse<ClaimResult>> ClaimAllFixedMissions();
  void OnSharePuzzle();

  // Every answer that brings experience goes through this function.
  void UpdateMissionsState(const Wire::XpComputeResultModel&, const std::optional<Wire::WalletModel>&,
                           const std::vector<FixedMission>& updatedFixedMissions, const std::vector<Badge>& = {});

  // Seasonal missions are hidden until the player has finished a few puzzles or opened the missions tab.
  bool PlayerSawMissionsOnboarding() const;
  void EnableMissions();
  std::optional<SeasonalMission> GetMissionToShowInModal();  // marks all new missions as seen
  std::optional<SeasonalMission> GetNagSeasonalMission() const;
  void CloseNag() { nagClosed_ = true; }  // there is no mission for the nag until the game starts again
  void ViewAllMissions();
  void ReportStart(const SeasonalMission&) const;

  Signal<> OnMissionsUpdated;

private:
  Task<ServiceResponse<>> FetchMissions();
  bool CanShowMissionModal();
  std::vector<SeasonalMission> OngoingMissions() const;
  bool MarkSeen(const SeasonalMission&);  // returns false if it was already marked

  PlayerMissions missions_;
  std::shared_ptr<SeenSeasonalMissions> seenMissions_;
  std::optional<Task<ServiceResponse<>>> fetching_;
  bool requestedFixedMissionsOnce_ = false;
  bool nagClosed_ = false;
  Coins::Payments payments_;
};

}
