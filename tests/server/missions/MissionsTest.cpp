/*
 * Plays, shares and claims as a player would, and checks what the missions make of it. Wins and
 * shares bring a fixed mission to a goal, which waits as `ToCollect` until a claim hands over its
 * badge, XP and reward. A month's mission is filled by XP instead and gives its badge without a
 * claim. Calls are often sent twice, because a repetition has to give the same answer without
 * paying again.
 */
#include "server/missions/Catalog.h"
#include "tests/server/Playing.h"
#include "wire/Prizes.h"

namespace Server {

using Wire::MissionState;

struct MissionsTest : Playing {
  // The id follows from the name alone, so a mission with nothing but a name is enough to get it.
  static Guid IdOf(std::string name) { return Mission{.Name = std::move(name)}.Id(); }
  static Json Claim(std::string name, Guid request) {
    return {{"id", IdOf(name).ToString()}, {"requestId", request.ToString()}};
  }

  auto List() { return Player.Ask<Wire::PlayerMissionsModel>(MirelApiEndpoint.GetFixedMissions); }
  auto Owned() { return Player.Ask<Wire::PlayerBadgeListModel>(MirelApiEndpoint.GetBadges).Badges; }
  Wire::PlayerFixedMissionModel Find(std::string name) {
    auto all = List().Achievements;
    // The result of the search is used unchecked, so the name must be one that the server lists.
    return *std::ranges::find(all, IdOf(name), &Wire::PlayerFixedMissionModel::Achievement);
  }
  void Share(int times) {
    for (int i = 0; i < times; ++i) Player.Ask(MirelApiEndpoint.PuzzleShare.Uri);
  }
};

TEST_F(MissionsTest, AWinCountsOnceAndALostAnswerIsMadeUpFor) {
  Win(8);
  Win(9);
  EXPECT_EQ(Player.Ask(MirelApiEndpoint.ClaimAchievement.Uri, Claim("sudoku", Guid::Random()))["Ok"], false);
  EXPECT_FALSE(Login().HasAchievementToCollect);

  auto play = Solution(Fetch(10));
  for (int attempt = 0; attempt < 2; ++attempt) {
    auto updated = Complete(play).UpdatedFixedMissions;
    EXPECT_EQ(std::ranges::count(updated, MissionState::ToCollect, &Wire::PlayerFixedMissionModel::State), 1);
  }
  // The second `Complete` adds nothing: days 8, 9 and 10 make three wins.
  EXPECT_EQ(Find("sudoku").Value, 3);
  EXPECT_EQ(Find("flame").Value, 1);
  EXPECT_TRUE(Login().HasAchievementToCollect);
}

TEST_F(MissionsTest, ARepeatedClaimPaysNothingEvenIfTheNextGoalIsReached) {
  // Ten shares reach two goals at once, so the mission is still `ToCollect` after the first claim.
  Share(10);
  auto request = Claim("share", Guid::Random());
  for (int attempt = 0; attempt < 2; ++attempt) {
    auto claim = Player.Ask<Wire::FixedMissionClaimResultModel>(MirelApiEndpoint.ClaimAchievement, request);
    EXPECT_EQ(claim.Reward.Badge->Name, "Look at This");
    EXPECT_EQ(claim.XpComputeResult.Level.TotalXp, 20);
    EXPECT_EQ(claim.PlayerCarteira.ValoresAReceber.size(), 1);
    EXPECT_EQ(claim.PlayerAchievement.State, MissionState::ToCollect);
  }
  for (int attempt = 0; attempt < 2; ++attempt) {
    // No request id is sent here, yet the repeated call still lists the badge. The total stays at
    // 70: 20 from the first goal and 50 from the second.
    auto claim = Player.Ask<Wire::FixedMissionClaimAllResultModel>(MirelApiEndpoint.ClaimAllAchievement);
    EXPECT_EQ(claim.Badges.at(0).Name, "Town Crier");
    EXPECT_EQ(claim.XpComputeResult.Level.TotalXp, 70);
    EXPECT_EQ(claim.PlayerCarteira.ValoresAReceber.size(), 2);
  }
  EXPECT_EQ(Owned().size(), 2);
  EXPECT_EQ(Find("share").State, MissionState::InProgress);
}

TEST_F(MissionsTest, AMonthsMissionIsWonOnceAndReturnsNextYear) {
  Server.Configure("Level.DailyWin", "1000");
  EXPECT_FALSE(Win(10).XpComputeResult.MissionsResult->at(0).Completed);
  Today = 11;
  auto gain = Win(11).XpComputeResult.MissionsResult->at(0);
  // The mission takes 1500 XP, so just 500 of the second win's 1000 count.
  EXPECT_EQ(std::tuple(gain.PreviousXp, gain.XpGained, gain.Completed), std::tuple(1000, 500, true));
  EXPECT_TRUE(Win(9).XpComputeResult.MissionsResult->empty());
  EXPECT_EQ(Owned().size(), 1);
  EXPECT_FALSE(Login().PlayerMission);

  // December comes round again in this loop, so the id has to depend on the year as well as the
  // month.
  for (int month = 1; month <= 12; ++month) {
    Server.SetDate({2027, month, 15});
    auto missions = List().Missions;
    ASSERT_EQ(missions.size(), 1) << month;
    EXPECT_EQ(missions[0].CurrentXp, 0);
    EXPECT_NE(missions[0].MissionId, gain.Mission.MissionId);
  }
}

TEST_F(MissionsTest, AWinCountsForItsMonthWhenItIsSentLate) {
  Server.Configure("Level.DailyWin", "1500");
  Today = 31;
  auto solution = Solution(Fetch(31));
  Server.SetDate({2027, 1, 2});
  Complete(solution);
  EXPECT_EQ(Owned().size(), 1);
  EXPECT_EQ(List().Missions.at(0).CurrentXp, 0);
}

TEST_F(MissionsTest, EveryBadgeHasAPictureOfItsOwn) {
  MissionCatalog catalog(Settings.Assets / "server/en");
  std::vector<Goal> goals;
  for (const auto& mission : catalog.Missions) goals.insert(goals.end(), mission.Goals.begin(), mission.Goals.end());
  for (const auto& season : catalog.Seasons) goals.push_back(season.Goal);

  auto address = Find("sudoku").CurrentGoal.Reward.Badge->Image.Url.value();
  auto folder = address.substr(0, address.rfind('/') + 1);
  std::set<std::string> pictures;
  for (const auto& goal : goals) {
    auto picture = Player.Get(folder + goal.Badge.Picture).value_or("");
    // A picture that cannot be fetched is empty text and fails the first half; `insert` gives
    // false for one that an earlier goal already has.
    EXPECT_TRUE(picture.starts_with("<svg") && pictures.insert(picture).second) << goal.Badge.Picture;
  }
}

}
