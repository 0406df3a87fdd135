/*
 * Holds the local copy of the wallet and keeps its receivables in order. UpdateWallet replaces the
 * whole copy, while the other methods change only the balance or the list. Sources pass through
 * KnownOrUnknown on both ways in, so readers meet only listed sources or Unknown.
 */
#include "mirel/services/coins/ManagedWallet.h"

#include <algorithm>

namespace Mirel::Coins {

namespace {

using enum ReceivableSourceId;

// A new source must be added to this list too, or its receivables turn into Unknown.
ReceivableSourceId KnownOrUnknown(ReceivableSourceId source) {
  constexpr ReceivableSourceId known[] = {OldUsersBuyers,   PromoCode, Purchase,     LevelUp,         Mission,
                                          OldPlayerLevelUp, PiggyBank, FriendInvite, ClaimAllMissions};
  return std::ranges::count(known, source) ? source : Unknown;
}

}

void ManagedWallet::UpdateWallet(Wire::WalletModel wallet) {
  wallet_ = std::move(wallet);
  for (auto& grant : wallet_.ValoresAReceber) grant.IndiceOrigem = KnownOrUnknown(grant.IndiceOrigem);
}

void ManagedWallet::UpdateCoins(int value) { wallet_.ValorConsolidado = std::max(value, 0); }

void ManagedWallet::AddReceivables(std::span<const Receivable> grants) {
  for (auto& grant : grants) AddReceivable(grant);
}

void ManagedWallet::AddReceivable(Receivable grant) {
  // The receivable already in the list wins, even if the new one with the same id has another
  // amount.
  if (std::ranges::count(Receivables(), grant.Id, &Receivable::Id)) return;
  grant.IndiceOrigem = KnownOrUnknown(grant.IndiceOrigem);
  wallet_.ValoresAReceber.push_back(grant);
}

void ManagedWallet::RemoveReceivable(const Guid& id) {
  std::erase_if(wallet_.ValoresAReceber, [&](const Receivable& grant) { return grant.Id == id; });
}

}
