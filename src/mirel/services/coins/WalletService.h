#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"
#include "wire/Wallet.h"

namespace Mirel::Coins {

// How many coins the player has. The server counts them.
class WalletService : public BaseService {
public:
  using BaseService::BaseService;

  void SetWallet(Wire::WalletModel wallet) { Wallet = std::move(wallet); }
  void UpdateWallet(Wire::WalletModel wallet, bool /*playOnChange*/) { Wallet = std::move(wallet); }
  const Wire::ReceivableModel* GetLevelUpReceivable() const { return nullptr; }
  int Coins() const { return Wallet.ValorConsolidado; }

private:
  Wire::WalletModel Wallet;
};

}
