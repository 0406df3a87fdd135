#pragma once
#include "mirel/services/coins/Payments.h"
#include "pelto/service/BaseService.h"
#include "wire/Prizes.h"

namespace Mirel::Coins {

using Prize = Wire::PrizeModel;
using Wire::PrizeType;

int CoinAmount(const Prize&);
int ExpAmount(const Prize&);

class PrizeService : public BaseService {
public:
  using BaseService::BaseService;

  const std::vector<Prize>& Prizes() const { return prizes_; }
  bool HasPrizes() const;  // true if there is a prize of a type that this version knows
  bool Holds(const Guid& prizeId) const;
  const Prize* GetFirstPrizeByType(PrizeType) const;  // null if there is none; valid until the list changes

  void SetPrizes(Wire::PrizesListModel);  // leaves out types that this version doesn't know
  Task<ServiceResponse<>> RequestPrizes();
  // Throws an exception if the player doesn't have the prize. The wallet changes, but emits no signal.
  Task<ServiceResponse<Wire::XpComputeResultModel>> ClaimPrize(Guid prizeId, bool doubled);

private:
  std::vector<Prize> prizes_;
  Payments payments_;
};

}
