#pragma once
#include "platform/time/DateTime.h"
#include "wire/Reward.h"

namespace Wire {

// A badge that the player owns.
struct PlayerBadgeModel {
  Guid Badge;
  std::string Identificador;
  std::string Name;
  std::string Description;
  std::string Language;
  ImageModel Image;
  DateTime DataAquisicao;  // when it was won
};
RECORD(PlayerBadgeModel, Badge, Identificador, Name, Description, Language, Image, DataAquisicao)

struct PlayerBadgeListModel {
  std::vector<PlayerBadgeModel> Badges;
};
RECORD(PlayerBadgeListModel, Badges)

// A step of a fixed mission.
struct FixedMissionGoalModel {
  std::string Name;
  std::string Description;
  int Value = 0;                         // the amount to reach
  RewardModel Reward;                    // always with a badge: the sticker of this step
  std::optional<ImageModel> BadgeImage;  // not shown anywhere
};
RECORD(FixedMissionGoalModel, Name, Description, Value, Reward, BadgeImage)

enum class MissionState { Unknown, InProgress, ToCollect, Completed };

// One of the goals that every player has for good, step after step.
struct PlayerFixedMissionModel {
  Guid Achievement;  // the mission; stays the same from step to step
  int Value = 0;     // the player's amount so far
  bool Hidden = false;
  FixedMissionGoalModel CurrentGoal;
  MissionState State{};
};
RECORD(PlayerFixedMissionModel, Achievement, Value, Hidden, CurrentGoal, State)

enum class SeasonalMissionState { Ongoing = 1, Completed = 2 };
enum class SeasonalMissionType { Unknown, Common, Special, Influencer };

// A goal in XP that ends on a date.
struct PlayerMissionModel {
  Guid Id;  // of this player's mission; all players share the MissionId
  Guid MissionId;
  std::string Name;
  std::string Description;
  int CurrentXp = 0;
  int XpGoal = 0;
  DateTime EndDate;
  SeasonalMissionState State{};
  SeasonalMissionType Type{};
  RewardModel Reward;
};
RECORD(PlayerMissionModel, Id, MissionId, Name, Description, CurrentXp, XpGoal, EndDate, State, Type, Reward)

struct PlayerMissionsModel {
  std::vector<PlayerFixedMissionModel> Achievements;
  std::vector<PlayerMissionModel> Missions;
};
RECORD(PlayerMissionsModel, Achievements, Missions)

}
