#pragma once
#include "platform/time/DateTime.h"
#include "wire/Reward.h"

namespace Wire {

struct PlayerBadgeModel {
  Guid Badge;
  std::string Identificador;
  std::string Name;
  std::string Description;
  std::string Language;
  ImageModel Image;
  DateTime DataAquisicao;  // the date on which the player won it
};
RECORD(PlayerBadgeModel, Badge, Identificador, Name, Description, Language, Image, DataAquisicao)

struct PlayerBadgeListModel {
  std::vector<PlayerBadgeModel> Badges;
};
RECORD(PlayerBadgeListModel, Badges)

struct FixedMissionGoalModel {
  std::string Name;
  std::string Description;
  int Value = 0;                         // the amount that the player must reach
  RewardModel Reward;                    // always contains a badge: the sticker of this step
  std::optional<ImageModel> BadgeImage;  // the game doesn't show it
};
RECORD(FixedMissionGoalModel, Name, Description, Value, Reward, BadgeImage)

enum class MissionState { Unknown, InProgress, ToCollect, Completed };

// A permanent mission, which every player has. It consists of several steps.
struct PlayerFixedMissionModel {
  Guid Achievement;  // the mission's id, which is the same in all steps
  int Value = 0;     // the player's amount so far
  bool Hidden = false;
  FixedMissionGoalModel CurrentGoal;
  MissionState State{};
};
RECORD(PlayerFixedMissionModel, Achievement, Value, Hidden, CurrentGoal, State)

enum class SeasonalMissionState { Ongoing = 1, Completed = 2 };
enum class SeasonalMissionType { Unknown, Common, Special, Influencer };

// A mission to earn XP, which ends on a date.
struct PlayerMissionModel {
  Guid Id;  // the id of this player's mission; the MissionId is the same for all players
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
