/*
 * Describes the player's state at login as one record, joined from the records of the other
 * headers.
 */
#pragma once
#include "wire/Account.h"
#include "wire/Calendar.h"
#include "wire/Content.h"
#include "wire/Flame.h"
#include "wire/Statistics.h"
#include "wire/Wallet.h"
#include "wire/config/Config.h"

namespace Wire {

struct PlayerLoginModel : LinkedNetworksModel {
  Guid Id;
  ConfigModel Config;
  PlayerLevelModel PlayerLevel;
  PlayerFlameModel PlayerChama;
  WalletModel PlayerCarteira;
  PlayerPiggyBankModel PiggyBank;
  PrizesListModel PlayerPrizes;
  PlayerStatisticsModel PlayerStats;
  bool HasAchievementToCollect = false;
  // May be null, but the JSON text must still contain the member.
  std::optional<PlayerMissionModel> PlayerMission;  // the present seasonal mission
  CalendarioModel Calendar;                         // the present month
  PlayTestOfferModel PlayTest;
  bool HasCreatedProfile = false;
  int CurrentFollowers = 0;
};
// The base counts as one value: for it and these 14 members IN_JSON tries 16 values, and if the
// struct takes them, a member is missing here.
RECORD_FROM(LinkedNetworksModel, PlayerLoginModel, Id, Config, PlayerLevel, PlayerChama, PlayerCarteira, PiggyBank,
            PlayerPrizes, PlayerStats, HasAchievementToCollect, PlayerMission, Calendar, PlayTest, HasCreatedProfile,
            CurrentFollowers)

}
