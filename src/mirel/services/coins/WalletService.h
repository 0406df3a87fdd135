#pragma once
#include "mirel/services/coins/Charges.h"
#include "mirel/services/coins/ManagedWallet.h"
#include "mirel/services/coins/Payments.h"
#include "pelto/service/BaseService.h"
#include "platform/object/Signal.h"

namespace Mirel::Coins {

enum class SpendableCode { CantSpend, SpendFail, SpendOk };

// The server counts the coins, and this service has a copy of the server's wallet.
class WalletService : public BaseService {
public:
  using BaseService::BaseService;

  int Coins() const { return wallet_.Coins(); }
  bool CanSpendCoins(int amount) const { return Coins() >= amount || charges_.MayBePaid(amount); }

  // A pointer to a receivable is null if there is none, and valid until the wallet changes.
  const std::vector<Receivable>& Receivables() const { return wallet_.Receivables(); }
  bool HasReceivables() const { return FirstNonLevelUpReceivable() != nullptr; }
  const Receivable* FirstNonLevelUpReceivable() const;
  const Receivable* LastNonLevelUpReceivable() const;
  const Receivable* GetLevelUpReceivable() const;
  const Receivable* GetBySourceId(ReceivableSourceId) const;

  void SetWallet(Wire::WalletModel);                                // emits a silent WalletChange
  void UpdateWallet(Wire::WalletModel, bool playOnChange = false);  // emits WalletChange only if `playOnChange` is set

  Task<ServiceResponse<>> RequestWallet();
  Task<ServiceResponse<>> CollectCoins(Receivable, bool useMultiplier);
  Task<ServiceResponse<>> GetFreeCoins(int amount);
  // With too few coins the response is a success with CantSpend. If the server refuses, the wallet is fetched again.
  Task<ServiceResponse<SpendableCode>> SpendCoins(int amount);

  // `collect`: the screen shows flying coins before its counter changes. `silent`: the change isn't animated.
  Signal<int /*coins*/, bool /*collect*/, bool /*silent*/> WalletChange;

private:
  ManagedWallet wallet_;
  Payments payments_;
  Charges charges_{Utils.Database};
};

int MultipliedValue(const Receivable&);  // the coins that the player gets after watching an ad

}
