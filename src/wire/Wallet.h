#pragma once
#include "platform/data/Guid.h"
#include "wire/Record.h"

namespace Wire {

enum class ReceivableSourceId {
  Unknown,
  OldUsersBuyers = 3,
  PromoCode = 4,
  Purchase = 5,
  LevelUp = 6,
  Mission = 7,
  OldPlayerLevelUp = 8,
  PiggyBank = 9,
  FriendInvite = 10,
  ClaimAllMissions = 12,
};

// Coins that were granted to the player, who hasn't collected them yet.
struct ReceivableModel {
  Guid Id;
  int Valor = 0;
  double Multiplicador = 0;  // multiplies the coins if the player watches an ad; no ad is offered if it is 1 or less
  ReceivableSourceId IndiceOrigem{};
};
RECORD(ReceivableModel, Id, Valor, Multiplicador, IndiceOrigem)

struct WalletModel {
  int ValorConsolidado = 0;  // the coins the player can spend
  std::vector<ReceivableModel> ValoresAReceber;
};
RECORD(WalletModel, ValorConsolidado, ValoresAReceber)

}
