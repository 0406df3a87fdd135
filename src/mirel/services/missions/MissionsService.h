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

// What a claim has brought. Its coins wait in the wallet.
struct ClaimResult {
  Wire::XpComputeResultModel XpComputeResult;
  std::vector<Badge> Badges;
};

// The missions of the player: those that never end, and the seasonal ones.
class MissionsService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void LoadSeenSeasonalMissions();
  void SetFixedMissionToCollect(bool waits);  // at each login; forgets all that was known of missions
  void SetCurrentSeasonalMission(const std::optional<SeasonalMission>&);  // none changes nothing

  const PlayerMissions& Missions() const { return missions_; }
  bool HasFixedMissionToCollect() const { return missions_.HasFixedMissionToCollect(); }

  Task<ServiceResponse<>> RequestFixedMissions();  // calls that overlap share one request
  bool RequestedFixedMissionsOnce() const { return requestedFixedMissionsOnce_; }  // with success
  // After a deed whose answer says nothing of missions. The missions tab then asks for the list again.
  void MarkOutOfDate() { requestedFixedMissionsOnce_ = false; }

  Task<ServiceResponse<ClaimResult>> ClaimFixedMission(FixedMission);
  Task<ServiceResponse<ClaimResult>> ClaimAllFixedMissions();
  void OnSharePuzzle();

  // The one place where an answer that brings experience changes wallet, level, badges and missions.
  void UpdateMissionsState(const Wire::XpComputeResultModel&, const std::optional<Wire::WalletModel>&,
                           const std::vector<FixedMission>& updatedFixedMissions, const std::vector<Badge>& = {});

  // Seasonal missions stay out of sight until the player has finished a few puzzles or opened the missions tab.
  bool PlayerSawMissionsOnboarding() const;
  void EnableMissions();
  std::optional<SeasonalMission> GetMissionToShowInModal();  // from now on all new ones count as seen
  std::optional<SeasonalMission> GetNagSeasonalMission() const;
  void ViewAllMissions();
  void ReportStart(const SeasonalMission&) const;

  Signal<> OnMissionsUpdated;

private:
  Task<ServiceResponse<>> FetchMissions();
  bool CanShowMissionModal();
  std::vector<SeasonalMission> OngoingMissions() const;
  bool MarkSeen(const SeasonalMission&);  // false if it was seen before

  PlayerMissions missions_;
  std::shared_ptr<SeenSeasonalMissions> seenMissions_;
  std::optional<Task<ServiceResponse<>>> fetching_;
  bool requestedFixedMissionsOnce_ = false;
  Coins::Payments payments_;
};

}
