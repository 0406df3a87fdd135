/*
 * Keeps the player's missions in step with the server. FetchMissions replaces the whole state,
 * while the claims send their answers through UpdateMissionsState, which hands wallet, level and
 * badges to other services and merges the changed missions into missions_. The seasonal functions
 * further down choose which mission to present, using the onboarding flag and the stored ids of
 * seen missions. LoadSeenSeasonalMissions has to run before a fetch or any marking, because
 * seenMissions_ is a null pointer until then.
 */
#include "mirel/services/missions/MissionsService.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/coins/WalletService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/flags/CompletedFlags.h"
#include "mirel/services/levels/PlayerLevelService.h"
#include "mirel/services/missions/BadgesService.h"
#include "mirel/services/statistics/GameStatisticsService.h"
#include "pelto/database/SaveLater.h"
#include "platform/time/WallClock.h"
#include "wire/Prizes.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Missions {

using Tutorial::FlagType, Tutorial::CompletedFlags;
using Wire::MirelApiEndpoint;

static HttpData PresentDate() { return {{"date", DateTimeOffset(WallClock::UtcNow().ToLocal())}}; }

void MissionsService::LoadSeenSeasonalMissions() {
  seenMissions_ = FirstOrNewLater<SeenSeasonalMissions>(Utils.Database);
}

// The login only says whether something waits, so the lists stay empty and the flag stands in for
// them. The next successful fetch assigns a new PlayerMissions, which resets the flag to false.
void MissionsService::SetFixedMissionToCollect(bool waits) {
  missions_ = PlayerMissions();
  missions_.BootedWithMissionsToCollect = waits;
  MarkOutOfDate();
}

void MissionsService::SetCurrentSeasonalMission(const std::optional<SeasonalMission>& mission) {
  if (mission) missions_.UpdateSeasonalMission(*mission);
}

Task<ServiceResponse<>> MissionsService::RequestFixedMissions() {
  // A task that is still running is handed out again. Once it is done, whether it succeeded or
  // failed, the next call starts a new request.
  if (!fetching_ || fetching_->Done()) fetching_ = FetchMissions();
  return *fetching_;
}

Task<ServiceResponse<>> MissionsService::FetchMissions() {
  auto answer = co_await Api().Post<Wire::PlayerMissionsModel>(MirelApiEndpoint.GetFixedMissions, PresentDate());
  if (answer.Fail()) co_return answer;

  missions_ = PlayerMissions(*answer.Record);
  requestedFixedMissionsOnce_ = true;
  // Forgets the seen ids that the server no longer lists, so the stored record doesn't grow
  // forever. This has to follow the assignment to missions_, or the ids would be compared with the
  // old list.
  std::erase_if(seenMissions_->Missions, [this](const Guid& id) {
    return !std::ranges::count(missions_.SeasonalMissions(), id, &SeasonalMission::MissionId);
  });
  SaveLater(Utils.Database, seenMissions_);
  OnMissionsUpdated.Emit();
  co_return answer;
}

Task<ServiceResponse<ClaimResult>> MissionsService::ClaimFixedMission(FixedMission mission) {
  HttpData data{{"id", mission.Achievement}};
  auto answer =
      co_await payments_.Post<Wire::FixedMissionClaimResultModel>(&Api(), MirelApiEndpoint.ClaimAchievement, data);
  if (answer.Fail()) co_return Failure(answer);

  const auto& claim = *answer.Record;
  ClaimResult result{claim.XpComputeResult};
  // The reward and the hidden flag of the answer overwrite those of the caller's copy, because
  // Badge::Of reads the badge and its type from them.
  mission.CurrentGoal.Reward = claim.Reward;
  mission.Hidden = claim.PlayerAchievement.Hidden;
  if (auto badge = Badge::Of(mission)) result.Badges.push_back(*badge);
  UpdateMissionsState(claim.XpComputeResult, claim.PlayerCarteira, claim.UpdatedFixedMissions, result.Badges);
  co_return Success(result, answer);
}

Task<ServiceResponse<ClaimResult>> MissionsService::ClaimAllFixedMissions() {
  auto answer =
      co_await payments_.Post<Wire::FixedMissionClaimAllResultModel>(&Api(), MirelApiEndpoint.ClaimAllAchievement, {});
  if (answer.Fail()) co_return Failure(answer);

  const auto& claim = *answer.Record;
  ClaimResult result{claim.XpComputeResult};
  for (const auto& owned : claim.Badges) result.Badges.push_back(Badge::From(owned));
  // This has to come before UpdateMissionsState. Afterwards it would also reset an updated mission
  // whose next goal is already reached and waits to be collected.
  missions_.ClaimAllFixedMissions();
  UpdateMissionsState(claim.XpComputeResult, claim.PlayerCarteira, claim.UpdatedFixedMissions, result.Badges);
  co_return Success(result, answer);
}

void MissionsService::OnSharePuzzle() {
  // Nobody waits for the answer. The missions are just marked as out of date, so that a later
  // request brings the effect of the share.
  Api().Tell(MirelApiEndpoint.PuzzleShare, PresentDate()).Detach();
  MarkOutOfDate();
}

void MissionsService::UpdateMissionsState(const Wire::XpComputeResultModel& gain,
                                          const std::optional<Wire::WalletModel>& wallet,
                                          const std::vector<FixedMission>& updatedFixedMissions,
                                          const std::vector<Badge>& badges) {
  if (wallet) GetService<Coins::WalletService>().UpdateWallet(*wallet, /*playOnChange=*/false);
  GetService<Levels::PlayerLevelService>().UpdatePlayerLevel(gain);

  for (const auto& badge : badges) GetService<BadgesService>().AddToBadges(badge);
  // A badge may be in both lists. AddToBadges ignores the second one by its id, so the version
  // from the claim wins.
  for (const auto& completed : Levels::GetBadgesToReceive(gain))
    if (auto badge = Badge::Of(completed.Mission)) GetService<BadgesService>().AddToBadges(*badge);

  for (const auto& mission : updatedFixedMissions) missions_.UpdateFixedMission(mission);
  if (gain.MissionsResult)
    for (const auto& moved : *gain.MissionsResult) missions_.UpdateSeasonalMission(moved.Mission);
  // Emitted after all the merges, so that listeners see the finished state.
  OnMissionsUpdated.Emit();
}

bool MissionsService::PlayerSawMissionsOnboarding() const {
  return GetService<CompletedFlags>().CheckFlagCompleted(FlagType::SeasonalMissionsOnboarding);
}

void MissionsService::EnableMissions() {
  GetService<CompletedFlags>().CompleteFlag(FlagType::SeasonalMissionsOnboarding);
}

bool MissionsService::CanShowMissionModal() {
  int played = GetService<Puzzle::GameStatisticsService>().CurrentStatistics.TotalGamesPlayed;
  // Reaching the configured count completes the same flag that EnableMissions sets elsewhere. With
  // a count of 3, a player with 2 games gets false here unless the flag was completed earlier.
  if (played >= GetService<Config::ConfigService>().Config().Global.Mission.PuzzlesCompletedToShow) EnableMissions();
  return PlayerSawMissionsOnboarding();
}

std::optional<SeasonalMission> MissionsService::GetMissionToShowInModal() {
  if (!CanShowMissionModal()) return {};

  std::vector<SeasonalMission> unseen;
  for (const auto& mission : OngoingMissions()) {
    // The order of the two tests matters, since MarkSeen changes the record. Influencer missions
    // are skipped before it and so stay unmarked here.
    if (mission.Type == Wire::SeasonalMissionType::Influencer || !MarkSeen(mission)) continue;
    ReportStart(mission);
    unseen.push_back(mission);
  }
  // One mission is returned, but the others in the list have been marked and reported too, so a
  // later call won't offer them.
  return MostImportant(unseen);
}

std::optional<SeasonalMission> MissionsService::GetNagSeasonalMission() const {
  if (nagClosed_ || !PlayerSawMissionsOnboarding()) return {};
  return MostImportant(OngoingMissions());
}

void MissionsService::ViewAllMissions() {
  for (const auto& mission : OngoingMissions()) MarkSeen(mission);
}

void MissionsService::ReportStart(const SeasonalMission& mission) const {
  // A mission that gives no badge is not reported.
  if (auto badge = Badge::Of(mission))
    GetService<Analytics::MirelAnalyticsService>().seasonal_mission_start(mission.MissionId, badge->Reported());
}

std::vector<SeasonalMission> MissionsService::OngoingMissions() const {
  auto missions = missions_.SeasonalMissions();
  // Works on a copy, so missions_ keeps the ended ones. The time is tested as well as the state,
  // because the state is as old as the last answer while the end date may have passed since.
  std::erase_if(missions, [](auto& mission) { return !IsOngoing(mission) || Duration(mission) <= TimeSpan::Zero; });
  return missions;
}

bool MissionsService::MarkSeen(const SeasonalMission& mission) {
  if (std::ranges::count(seenMissions_->Missions, mission.MissionId)) return false;
  seenMissions_->Missions.push_back(mission.MissionId);
  SaveLater(Utils.Database, seenMissions_);
  return true;
}

}
