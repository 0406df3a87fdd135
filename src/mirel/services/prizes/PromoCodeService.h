#pragma once
#include "mirel/services/coins/Payments.h"
#include "pelto/service/BaseService.h"
#include "wire/Prizes.h"

namespace Mirel::Coins {

// Codes that start a seasonal mission. The server judges them.
class PromoCodeService : public BaseService {
public:
  using BaseService::BaseService;

  // The code goes out as it was typed. One that is turned down is a success, whose result says why.
  Task<ServiceResponse<Wire::PromoCodeResultModel>> RedeemCode(std::string code);

private:
  Payments payments_;
};

}
