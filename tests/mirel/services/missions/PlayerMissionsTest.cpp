/*
 * Checks which missions a player is shown, in what order, and which word analytics gets for each
 * kind. Updates replace a mission by its id, and the list is then read back as a string of names.
 */
#include "mirel/services/missions/PlayerMissions.h"

namespace Mirel::Missions {

using Wire::MissionState::Completed, Wire::MissionState::InProgress;

// The id is made from the name, so a second call with the same name describes the same mission in
// a new state.
static FixedMission Mission(std::string name, int amount, Wire::MissionState state, bool hidden = false) {
  return {Guid::FromName(Guid::One, name), amount, hidden, {.Name = name, .Value = 10}, state};
}

static std::string Names(const PlayerMissions& missions) {
  std::string names;
  for (const auto& mission : missions.FixedMissions()) names += mission.CurrentGoal.Name;
  return names;
}

TEST(PlayerMissions, ShowsWhatIsReadyFirstAndHidesSecrets) {
  constexpr auto Ready = Wire::MissionState::ToCollect;
  PlayerMissions missions({{Mission("a", 2, InProgress), Mission("b", 9, InProgress), Mission("c", 2, InProgress),
                            Mission("d", 10, Completed), Mission("s", 9, InProgress, true)}});
  // b leads with 9 of 10, a and c tie at 2 and keep their order; d is completed and s still
  // secret.
  EXPECT_EQ(Names(missions), "bac");

  missions.UpdateFixedMission(Mission("s", 10, Ready, true));
  missions.UpdateFixedMission(Mission("b", 10, Completed));
  // Once it can be collected, the secret s appears, ahead of those in progress.
  EXPECT_EQ(Names(missions), "sac");

  missions.ClaimAllFixedMissions();
  EXPECT_EQ(Names(missions), "ac");
}

TEST(PlayerMissions, TheLoginsMarkOutlastsNewsOfOtherMissions) {
  PlayerMissions missions;
  missions.BootedWithMissionsToCollect = true;
  missions.UpdateFixedMission(Mission("a", 2, InProgress));
  // The one mission known is in progress, so this answer rests on the mark alone.
  EXPECT_TRUE(missions.HasFixedMissionToCollect());
}

TEST(PlayerMissions, EventsHaveAWordForEachKind) {
  EXPECT_EQ(GetAnalyticsType(FixedMission{.Hidden = true}), "achievement_hidden");
  EXPECT_EQ(GetAnalyticsType(FixedMission()), "achievement_common");
  EXPECT_EQ(GetAnalyticsType(SeasonalMission{.Type = Wire::SeasonalMissionType::Influencer}), "mission_influencer");
  // A seasonal mission without a type set has no word, and that is an error rather than a default.
  EXPECT_THROW(GetAnalyticsType(SeasonalMission()), std::logic_error);
}

}
