/*
 * Declares the store that saves up a player's coins until a claim.
 */
#pragma once
#include "server/store/Player.h"
#include "wire/Prizes.h"

namespace Server {

class Registry;

void RegisterPiggyBank(Registry&);

class PiggyBank : public PlayerStore {
public:
  using PlayerStore::PlayerStore;
  static const char* const Tables;
  static constexpr int Size = 50;

  Wire::PlayerPiggyBankModel Contents() const;
  int Add(int coins);  // returns how many coins still had room
  // Returns the coins it removed, or 0 if there were none.
  int TakeAll();
};

}
