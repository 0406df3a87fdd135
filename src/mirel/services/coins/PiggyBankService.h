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

private:
  Wire::PlayerPiggyBankModel PiggyBank;
};

}
