#pragma once
#include "mirel/services/coins/Payments.h"
#include "pelto/service/BaseService.h"
#include "wire/Prizes.h"

namespace Mirel::Coins {

using Prize = Wire::PrizeModel;
using Wire::PrizeType;

int CoinAmount(const Prize&);
int ExpAmount(const Prize&);

// The prizes that wait to be claimed, as the server last listed them.
class PrizeService : public BaseService {
public:
  using BaseService::BaseService;

  const std::vector<Prize>& Prizes() const { return prizes_; }
  bool HasPrizes() const;  // of a known type
  bool Holds(const Guid& prizeId) const;
  const Prize* GetFirstPrizeByType(PrizeType) const;  // null if there is none; valid until the list changes

  void SetPrizes(Wire::PrizesListModel);  // leaves out types that this version doesn't know
  Task<ServiceResponse<>> RequestPrizes();
  // An error for a prize that isn't held. The wallet changes without telling anybody.
  Task<ServiceResponse<Wire::XpComputeResultModel>> ClaimPrize(Guid prizeId, bool doubled);

private:
  std::vector<Prize> prizes_;
  Payments payments_;
};

}
