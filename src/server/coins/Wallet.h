#pragma once
#include "server/calendar/Day.h"
#include "server/store/Player.h"
#include "wire/Wallet.h"

namespace Server {

class Wallet : public PlayerStore {
public:
  using PlayerStore::PlayerStore;
  static const char* const Tables;
  static constexpr int StartingCoins = 300;

  Wire::WalletModel Contents() const;

  void Add(int coins);
  [[nodiscard]] bool Spend(int coins);  // returns false if the amount is negative or greater than the player's coins

  void AddReceivable(int coins, Wire::ReceivableSourceId);
  void Collect(const Guid& receivable, bool doubled);  // does nothing if the wallet has no such receivable

  // The player can get the coins of the latest puzzle a second time by watching an ad.
  void OfferAgain(int coins);
  [[nodiscard]] bool TakeAgain(int coins);  // returns false if another amount, or none, is offered

  int FreeGrantsOn(Day) const;
  void CountFreeGrant(Day);

private:
  int Coins() const;
};

}
