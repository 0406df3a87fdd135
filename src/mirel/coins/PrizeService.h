/*
 * Keeps the list of prizes last received, taken out of its wire model.
 */
#pragma once
#include "mirel/Mirel.h"
#include "pelto/service/BaseService.h"
#include "wire/Prizes.h"

namespace Mirel::Coins {

// The prizes that wait for the player.
class PrizeService : public BaseService {
public:
  using BaseService::BaseService;

  // Replaces the former list instead of adding to it, so an empty model clears the prizes.
  void SetPrizes(Wire::PrizesListModel prizes) { Prizes = std::move(prizes.PrizesList); }

private:
  std::vector<Wire::PrizeModel> Prizes;
};

}
