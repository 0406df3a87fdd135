/*
 * Describes the prizes that a player can claim and what the claims bring. A prize holds coins or
 * XP as items and badges as collectibles. The four claim results each carry the wallet and the
 * outcome of the XP, and differ in the badges, missions or piggy bank that they add.
 */
#pragma once
#include "platform/time/TimeSpan.h"
#include "wire/Progress.h"
#include "wire/Wallet.h"

namespace Wire {

// Says what the Value of an item counts. A new item starts as Unknown, because {} gives zero.
enum class PrizeItemType { Unknown, Coins, Xp };

struct PrizeItemModel {
  PrizeItemType Type{};
  int Value = 0;
};
RECORD(PrizeItemModel, Type, Value)

enum class PrizeCollectableType { Unknown, Badge };

struct PrizeCollectableModel {
  Guid Id;
  PrizeCollectableType Type{};
  std::string Name;
  std::string Description;
  ImageModel Image;
};
RECORD(PrizeCollectableModel, Id, Type, Name, Description, Image)

// Prizes are for a day's goal, a day's star and an answered survey.
enum class PrizeType { Unknown = 0, Meta = 2, Estrela = 3, PlayTestFeedback = 4 };

struct PrizeModel {
  Guid Id;
  // The numbers of the origins have a gap: 1 has no name.
  PrizeType Origem{};
  std::vector<PrizeItemModel> Items;
  std::vector<PrizeCollectableModel> Collectibles;
  bool Doublable = false;
};
RECORD(PrizeModel, Id, Origem, Items, Collectibles, Doublable)

// This list replaces the one that the game has.
struct PrizesListModel {
  // Having no prizes means an empty array here, not null, since the member isn't optional.
  std::vector<PrizeModel> PrizesList;
};
RECORD(PrizesListModel, PrizesList)

struct ClaimPrizeResult {
  WalletModel PlayerCarteira;
  XpComputeResultModel XpComputeResult;
  std::vector<BadgeModel> Badges;
};
RECORD(ClaimPrizeResult, PlayerCarteira, XpComputeResult, Badges)

struct FixedMissionClaimResultModel {
  WalletModel PlayerCarteira;
  XpComputeResultModel XpComputeResult;
  PlayerFixedMissionModel PlayerAchievement;
  // Match these to known missions by Achievement, which stays the same when CurrentGoal moves on
  // to another step.
  std::vector<PlayerFixedMissionModel> UpdatedFixedMissions;
  RewardModel Reward;
};
RECORD(FixedMissionClaimResultModel, PlayerCarteira, XpComputeResult, PlayerAchievement, UpdatedFixedMissions, Reward)

struct FixedMissionClaimAllResultModel {
  WalletModel PlayerCarteira;
  XpComputeResultModel XpComputeResult;
  // Unlike the badges of ClaimPrizeResult, these carry the date on which the player won them.
  std::vector<PlayerBadgeModel> Badges;
  std::vector<PlayerFixedMissionModel> UpdatedFixedMissions;
};
RECORD(FixedMissionClaimAllResultModel, PlayerCarteira, XpComputeResult, Badges, UpdatedFixedMissions)

struct PlayerPiggyBankModel {
  // With 30 coins and a Size of 120 it is a quarter full.
  int Coins = 0;
  int Size = 0;  // the number of coins in a full piggy bank
};
RECORD(PlayerPiggyBankModel, Coins, Size)

struct PiggyBankClaimResultModel {
  PlayerPiggyBankModel PiggyBank;
  WalletModel PlayerCarteira;
  XpComputeResultModel XpComputeResult;
  RewardModel Reward;
};
RECORD(PiggyBankClaimResultModel, PiggyBank, PlayerCarteira, XpComputeResult, Reward)

struct RewardDrawResultItemModel {
  TimeSpan Duration;
  int Count = 0;
};
RECORD(RewardDrawResultItemModel, Duration, Count)

enum class PromoCodeResultCode { Unknown, Invalid, Expired, Ok, AlreadyUsed, LimitExceeded };

struct PromoCodeResultModel {
  std::string Type;
  PromoCodeResultCode ResultCode{};
  std::string ResultCodeText;
  // Null if the answer brings no mission.
  std::optional<PlayerMissionModel> RedeemedMission;
};
RECORD(PromoCodeResultModel, Type, ResultCode, ResultCodeText, RedeemedMission)

}
