#pragma once
#include <span>

#include "mirel/services/Mirel.h"
#include "wire/Wallet.h"

namespace Mirel::Coins {

using Receivable = Wire::ReceivableModel;
using Wire::ReceivableSourceId;

// The coins that the player can spend, and the amounts that the player has yet to collect.
class ManagedWallet {
public:
  int Coins() const { return wallet_.ValorConsolidado; }
  const std::vector<Receivable>& Receivables() const { return wallet_.ValoresAReceber; }

  void UpdateWallet(Wire::WalletModel);
  void UpdateCoins(int value);  // a negative value counts as 0
  void AddReceivables(std::span<const Receivable>);
  void AddReceivable(Receivable);  // ignores a receivable that the wallet already has
  void RemoveReceivable(const Guid& id);

private:
  Wire::WalletModel wallet_;
};

}
