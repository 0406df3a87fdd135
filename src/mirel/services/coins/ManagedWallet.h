#pragma once
#include <span>

#include "mirel/services/Mirel.h"
#include "wire/Wallet.h"

namespace Mirel::Coins {

using Receivable = Wire::ReceivableModel;
using Wire::ReceivableSourceId;

// The coins that the player can spend, and the grants that wait to be collected.
class ManagedWallet {
public:
  int Coins() const { return wallet_.ValorConsolidado; }
  const std::vector<Receivable>& Receivables() const { return wallet_.ValoresAReceber; }

  void UpdateWallet(Wire::WalletModel);  // replaces everything
  void UpdateCoins(int value);           // a negative value counts as 0
  void AddReceivables(std::span<const Receivable>);
  void AddReceivable(Receivable);  // unless the wallet has it already
  void RemoveReceivable(const Guid& id);

private:
  Wire::WalletModel wallet_;
};

}
