#pragma once
#include <string>
#include <vector>

#include "platform/data/Guid.h"
#include "platform/time/DateTime.h"
#include "server/Server.h"
#include "wire/Account.h"
#include "wire/Flame.h"
#include "wire/Prizes.h"
#include "wire/Statistics.h"

namespace Server {

// Everything the server knows of one player, as it is kept on disk.
struct Player {
  Guid Id;
  DateTime DateCreated, LastAction;  // in UTC
  std::vector<std::string> TokenDigests;
  Wire::LinkedNetworksModel Linked;

  std::string AcceptedConsent;  // the digest of the text
  std::vector<int> TutorialsCompleted;

  int TotalXp = 0;
  Wire::WalletModel Wallet{.ValorConsolidado = 300};
  Wire::PlayerPiggyBankModel PiggyBank{.Size = 500};
  Wire::PlayerFlameModel Flame{.Atual = Wire::FlameState::Apagada, .Anterior = Wire::FlameState::Apagada};
  Wire::PrizesListModel Prizes;
  Wire::PlayerStatisticsModel Statistics;

  // A token opens the account. Only its owner has it: it can't be told from what is kept here.
  Guid GiveToken();
};
BOOST_DESCRIBE_STRUCT(Player, (),
                      (Id, DateCreated, LastAction, TokenDigests, Linked, AcceptedConsent, TutorialsCompleted, TotalXp,
                       Wallet, PiggyBank, Flame, Prizes, Statistics))

std::string DigestOfToken(const Guid&);

}
