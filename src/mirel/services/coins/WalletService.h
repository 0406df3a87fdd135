#pragma once
#include "mirel/services/coins/Charges.h"
#include "mirel/services/coins/ManagedWallet.h"
#include "mirel/services/coins/Payments.h"
#include "pelto/service/BaseService.h"
#include "platform/object/Signal.h"

namespace Mirel::Coins {

enum class SpendableCode { CantSpend, SpendFail, SpendOk };

// The player's coins, and the grants that wait to be collected. The server counts them: this copy changes only when it
// is replaced by one from there.
class WalletService : public BaseService {
public:
  using BaseService::BaseService;

  int Coins() const { return wallet_.Coins(); }
  bool CanSpendCoins(int amount) const { return Coins() >= amount || charges_.MayBePaid(amount); }

  // The pointers are null if there is none, and valid until the wallet changes.
  const std::vector<Receivable>& Receivables() const { return wallet_.Receivables(); }
  bool HasReceivables() const { return FirstNonLevelUpReceivable() != nullptr; }
  const Receivable* FirstNonLevelUpReceivable() const;
  const Receivable* LastNonLevelUpReceivable() const;
  const Receivable* GetLevelUpReceivable() const;
  const Receivable* GetBySourceId(ReceivableSourceId) const;

  void SetWallet(Wire::WalletModel);                                // emits a silent WalletChange
  void UpdateWallet(Wire::WalletModel, bool playOnChange = false);  // emits none, unless `playOnChange`

  Task<ServiceResponse<>> RequestWallet();
  Task<ServiceResponse<>> CollectCoins(Receivable, bool useMultiplier);
  Task<ServiceResponse<>> GetFreeCoins(int amount);
  // With too few coins the server isn't asked, and the response is a success that says CantSpend. If the server
  // refuses, the coins were spent on another device: the response is a failure, and this copy is brought up to date.
  Task<ServiceResponse<SpendableCode>> SpendCoins(int amount);

  // `collect`: the screen lets the coins fly first, and then tells the counter. `silent`: nothing is animated.
  Signal<int /*coins*/, bool /*collect*/, bool /*silent*/> WalletChange;

private:
  ManagedWallet wallet_;
  Payments payments_;
  Charges charges_{Utils.Database};
};

int MultipliedValue(const Receivable&);  // what it is worth after an ad

}
