/*
 * Describes what a gain of XP changes: the level, the reward and the seasonal missions.
 * GiveMeXpResultModel adds the updated permanent missions by inheritance.
 */
#pragma once
#include "wire/Level.h"
#include "wire/Missions.h"

namespace Wire {

struct MissionAddXpResultModel {
  PlayerMissionModel Mission;
  int PreviousXp = 0;
  int XpGained = 0;
  bool Completed = false;
};
RECORD(MissionAddXpResultModel, Mission, PreviousXp, XpGained, Completed)

struct XpComputeResultModel {
  PlayerLevelModel Level;
  int XpGained = 0;
  int BonusXp = 0;
  RewardModel Reward;
  /* Can be null as well as empty, so test the optional before going through the list. */
  std::optional<std::vector<MissionAddXpResultModel>> MissionsResult;
};
RECORD(XpComputeResultModel, Level, XpGained, BonusXp, Reward, MissionsResult)

struct GiveMeXpResultModel : XpComputeResultModel {
  std::vector<PlayerFixedMissionModel> UpdatedFixedMissions;
};
RECORD_FROM(XpComputeResultModel, GiveMeXpResultModel, UpdatedFixedMissions)

}
