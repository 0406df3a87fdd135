#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"
#include "wire/Prizes.h"

namespace Mirel::Coins {

// The prizes that wait for the player.
class PrizeService : public BaseService {
public:
  using BaseService::BaseService;

  const std::vector<Wire::PrizeModel>& Prizes() const { return Waiting; }
  void SetPrizes(Wire::PrizesListModel);  // without those that this version has no words for

private:
  std::vector<Wire::PrizeModel> Waiting;
};

}
