#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"
#include "wire/Prizes.h"

namespace Mirel::Coins {

// Fills up while the player plays.
class PiggyBankService : public BaseService {
public:
  using BaseService::BaseService;

  void SetPiggyBank(Wire::PlayerPiggyBankModel bank) { PiggyBank = bank; }
  bool IsFull() const { return PiggyBank.Size > 0 && PiggyBank.Coins >= PiggyBank.Size; }

private:
  Wire::PlayerPiggyBankModel PiggyBank;
};

}
