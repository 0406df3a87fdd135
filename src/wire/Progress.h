#pragma once
#include "wire/Missions.h"

namespace Wire {

struct PlayerLevelModel {
  int Level = 0;
  int TotalXp = 0;
  int CurrentXp = 0;        // earned within this level
  int XpLeftToLevelUp = 0;  // still to earn within it
  int XpToLevelUp = 0;      // the two together
  double Progress = 0;      // 0 to 1
  RewardModel RewardLevelUp;
};
RECORD(PlayerLevelModel, Level, TotalXp, CurrentXp, XpLeftToLevelUp, XpToLevelUp, Progress, RewardLevelUp)

// What earned XP did to a seasonal mission.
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
  std::optional<std::vector<MissionAddXpResultModel>> MissionsResult;
};
RECORD(XpComputeResultModel, Level, XpGained, BonusXp, Reward, MissionsResult)

struct GiveMeXpResultModel : XpComputeResultModel {
  std::vector<PlayerFixedMissionModel> UpdatedFixedMissions;
};
RECORD_FROM(XpComputeResultModel, GiveMeXpResultModel, UpdatedFixedMissions)

// How strong the flame burns that the player keeps alight by playing every day: out, weak, medium, strong.
enum class FlameState { Unknown = 0, Apagada = 10, Fraca = 20, Media = 30, Forte = 40 };

struct PlayerFlameModel {
  FlameState Atual{};
  FlameState Anterior{};  // before the last change
  int DiasAcesa = 0;      // days in a row that it has been alight
  int MelhorSequencia = 0;
  bool NewRecord = false;
  bool Recuperavel = false;      // a lost streak can be bought back …
  int SequenciaRecuperavel = 0;  // … and is then this long again
  int DiasApagada = 0;           // days that it has been out
};
RECORD(PlayerFlameModel, Atual, Anterior, DiasAcesa, MelhorSequencia, NewRecord, Recuperavel, SequenciaRecuperavel,
       DiasApagada)

struct RecuperarChamaResultModel {
  PlayerFlameModel Chama;
  WalletModel Carteira;
};
RECORD(RecuperarChamaResultModel, Chama, Carteira)

}
