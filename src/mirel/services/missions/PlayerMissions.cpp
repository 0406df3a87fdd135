/*
 * Holds the rules for showing, rating and ordering missions, and the lists they apply to. Each
 * change to the fixed missions ends in Order, which drops those that shouldn't be shown and sorts
 * the rest, so readers can use the list as it is. Seasonal missions are kept unsorted and
 * unfiltered; callers test them with IsOngoing and Duration.
 */
#include "mirel/services/missions/PlayerMissions.h"

#include "mirel/services/values/MemberName.h"
#include "platform/time/WallClock.h"

namespace Mirel::Missions {

using Wire::MissionState, Wire::SeasonalMissionType;

bool ToCollect(const FixedMission& mission) { return mission.State == MissionState::ToCollect; }

bool ShouldShow(const FixedMission& mission) {
  return ToCollect(mission) || (!mission.Hidden && mission.State == MissionState::InProgress);
}

bool IsOngoing(const SeasonalMission& mission) { return mission.State == Wire::SeasonalMissionState::Ongoing; }

bool IsSpecial(const SeasonalMission& mission) {
  return mission.Type == SeasonalMissionType::Special || mission.Type == SeasonalMissionType::Influencer;
}

TimeSpan Duration(const SeasonalMission& mission) { return mission.EndDate.ToUtc() - WallClock::UtcNow(); }

std::string_view GetAnalyticsType(const FixedMission& mission) {
  return mission.Hidden ? "achievement_hidden" : "achievement_common";
}

std::string_view GetAnalyticsType(const SeasonalMission& mission) {
  switch (mission.Type) {
    using enum SeasonalMissionType;
    case Common: return "mission_common";
    case Special: return "mission_special";
    case Influencer: return "mission_influencer";
    default: throw std::logic_error(MemberName(mission.Type) + " é inválido");
  }
}

// 3 of 4 gives 0.75, and 5 of 4 is cut to 1. A target of zero or less gives 0, which avoids a
// division by zero.
float Progress(int amount, int target) { return target > 0 ? std::clamp(float(amount) / float(target), 0.f, 1.f) : 0; }
float Progress(const FixedMission& mission) { return Progress(mission.Value, mission.CurrentGoal.Value); }
float Progress(const SeasonalMission& mission) { return Progress(mission.CurrentXp, mission.XpGoal); }

std::optional<SeasonalMission> MostImportant(const std::vector<SeasonalMission>& missions) {
  if (missions.empty()) return {};
  // Compares the numeric values of the enum, so the priority depends on the order in which its
  // types are declared. Among equals the first one wins.
  return *std::ranges::max_element(missions, {}, &SeasonalMission::Type);
}

PlayerMissions::PlayerMissions(Wire::PlayerMissionsModel list)
    : fixedMissions_(std::move(list.Achievements)), seasonalMissions_(std::move(list.Missions)) {
  Order();
}

int PlayerMissions::CountToCollect() const { return int(std::ranges::count_if(fixedMissions_, ToCollect)); }

void PlayerMissions::ClaimAllFixedMissions() {
  // Anticipates the result of the claim. Order then removes the hidden missions among these, as
  // they are shown only while they can be collected.
  for (auto& mission : fixedMissions_)
    if (ToCollect(mission)) mission.State = MissionState::InProgress;
  Order();
}

void PlayerMissions::UpdateFixedMission(const FixedMission& mission) {
  // The argument must not refer to an element of this list, because erasing would invalidate it
  // before it is added again.
  std::erase_if(fixedMissions_, [&](auto& old) { return old.Achievement == mission.Achievement; });
  fixedMissions_.push_back(mission);
  Order();
}

void PlayerMissions::UpdateSeasonalMission(const SeasonalMission& mission) {
  std::erase_if(seasonalMissions_, [&](auto& old) { return old.MissionId == mission.MissionId; });
  seasonalMissions_.push_back(mission);
}

void PlayerMissions::Order() {
  std::erase_if(fixedMissions_, std::not_fn(ShouldShow));
  // Pairs compare their first part first, and true is greater than false. A mission to collect at
  // 0.2 therefore comes before one in progress at 0.9, and the stable sort keeps equal ones in
  // their earlier order.
  auto rank = [](const FixedMission& mission) { return std::pair(ToCollect(mission), Progress(mission)); };
  std::ranges::stable_sort(fixedMissions_, std::greater(), rank);
}

}
